using System.Runtime.InteropServices;

namespace Vardeen.Host;

/// <summary>A corner in device pixels, with its texture coordinates (0 to 1) and its colour (straight alpha, 0xAABBGGRR).</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Corner
{
    public float x, y, u, v;
    public uint color;
}

/// <summary>A textured, coloured quad; corners run top left, top right, bottom right, bottom left of the source.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Quad
{
    public Corner a, b, c, d;
    public int page;
}
