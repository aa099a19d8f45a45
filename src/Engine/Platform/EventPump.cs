using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Hands out the system's events. Windows and macOS don't return from that while the player moves or resizes the window or has its menu open. They then ask
/// for new pictures from within, so the frames go on from there.
/// </summary>
internal sealed unsafe class EventPump : IDisposable
{
    private const uint First = (uint)SDL_EventType.SDL_EVENT_FIRST, Last = (uint)SDL_EventType.SDL_EVENT_LAST;

    private readonly Action runFrame;
    private readonly GCHandle self;
    private bool isWaiting;
    private ExceptionDispatchInfo? fault;

    /// <param name="runFrame">Runs one frame of the game, which reads its events here, too.</param>
    public EventPump(Action runFrame)
    {
        this.runFrame = runFrame;
        self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Watch, GCHandle.ToIntPtr(self));
    }

    /// <summary>
    /// The present frame was asked for by the system, from within its own loop. What it wants drawn anew is unknown: SDL drops the events that tell it.
    /// </summary>
    public bool IsInside { get; private set; }

    /// <summary>Takes the next event, if there is one.</summary>
    public bool TryTake(out SDL_Event next)
    {
        fixed (SDL_Event* taken = &next)
        {
            // The system's own loop collects the events there, and asking for more would take them away from it.
            if (IsInside) return SDL_PeepEvents(taken, 1, SDL_EventAction.SDL_GETEVENT, First, Last) > 0;
            isWaiting = true;
            var hasTaken = SDL_PollEvent(taken);
            isWaiting = false;
            fault?.Throw();
            return hasTaken;
        }
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, GCHandle.ToIntPtr(self));
        self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint pump, SDL_Event* seen)
    {
        // The system asks for a picture at once, and only then is this other than 0.
        if (seen->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && seen->window.data1 != 0) ((EventPump)GCHandle.FromIntPtr(pump).Target!).RunInside();
        return true;
    }

    private void RunInside()
    {
        // Other calls than for events may ask for a picture, too, and those are made in the middle of a frame.
        if (!isWaiting || IsInside || fault is not null) return;
        IsInside = true;
        try
        {
            runFrame();
        }
        catch (Exception thrown)
        {
            // It can't pass through the system's code.
            fault = ExceptionDispatchInfo.Capture(thrown);
        }
        IsInside = false;
    }
}
