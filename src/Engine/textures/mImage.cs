using System.Diagnostics.CodeAnalysis;

namespace Vardeen.Textures;

/// <summary>The picture handle that painters and caches hold. No handle and a handle without image both draw nothing.</summary>
public sealed class mImage(Image? image)
{
    /// <summary>Prefix of the paths of packaged files.</summary>
    public const string res = "res";

    public readonly Image? image = image;

    /// <summary>A picture that is still to come.</summary>
    public mImage() : this(new Image())
    {
    }

    public static bool isEmpty([NotNullWhen(false)] mImage? img) => img?.image is not { w: > 0 };

    /// <summary>A packaged picture of the current zoom level, such as "/interface/lock.img"; null when it is missing.</summary>
    public static mImage? createImage(string url) => createImageAtZoom(url, mGraphics.zoomLevel);

    public static mImage? createImageAtZoom(string url, int assetZoom) => wrap(Image.createImage(res + "/x" + assetZoom + cutPng(url)));

    /// <summary>Decodes a PNG or JPEG; null when it can't be decoded.</summary>
    public static mImage? createImage(ReadOnlySpan<sbyte> data) => wrap(Image.createImage(data));

    /// <summary>The device record of that name as a picture; null when there is none or it can't be decoded.</summary>
    public static mImage? loadImageRMS(string path) => CRes.loadRMS(path) is { } data ? createImage(data) : null;

    /// <summary>A packaged data file; null when it is missing.</summary>
    public static DataInputStream? openFile(string path) => DataInputStream.getResourceAsStream(res + path);

    private static mImage? wrap(Image? image) => image == null ? null : new mImage(image);

    private static string cutPng(string path) =>
        path.Contains(".png") ? path.Replace(".png", "") : path.Replace(".img", "");
}
