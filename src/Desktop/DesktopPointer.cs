using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Vardeen.Desktop;

/// <summary>
/// Presses and releases of the primary button, in order, and where the pointer is. The window library only tells
/// whether the button is down at this moment, which misses a quick tap on a touchpad, and loses the way of a drag.
/// </summary>
internal sealed unsafe class DesktopPointer
{
    private const uint Motion = 0x400, ButtonDown = 0x401, ButtonUp = 0x402;
    private const byte PrimaryButton = 1;

    private static readonly Queue<PointerEvent> events = new();
    private static int x, y;

    private bool isDown;

    /// <summary>A press, its release and the next press stay apart until the game has made a step and seen each, however slow it is.</summary>
    private bool isFresh;

    /// <summary>Call once the window exists.</summary>
    public static void listen()
    {
        var library = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        var window = NativeLibrary.Load(library, typeof(DesktopPointer).Assembly, null);
        var addWatch = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void*, PointerEvent*, int>, void*, void>)NativeLibrary.GetExport(window, "SDL_AddEventWatch");
        addWatch(&notice, null);
    }

    /// <summary>Call after each step of the game.</summary>
    public void stepped() => isFresh = false;

    /// <summary>Tells the game what has happened since the last frame.</summary>
    public void read()
    {
        while (events.TryPeek(out var next) && !isFresh)
        {
            events.Dequeue();
            var wasDown = isDown;
            isDown = next.type == ButtonDown;
            isFresh = true;
            Main.pointer(next.x, next.y, isDown && !wasDown, isDown, wasDown && !isDown);
        }

        if (events.Count == 0)
        {
            Main.pointer(x, y, false, isDown, false);
        }
    }

    public void forget()
    {
        events.Clear();
        isDown = isFresh = false;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int notice(void* context, PointerEvent* message)
    {
        if (message->type == Motion)
        {
            x = message->x;
            y = message->y;
        }
        else if (message->type is ButtonDown or ButtonUp && message->button == PrimaryButton)
        {
            events.Enqueue(*message);
        }

        return 1;
    }

    // Motion and buttons have their position in the same place.
    [StructLayout(LayoutKind.Sequential)]
    private struct PointerEvent
    {
        public uint type, time, window, device;
        public byte button, state, clicks, padding;
        public int x, y;
    }
}
