using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

public enum EmitterShape
{
    /// <summary>The object's own place.</summary>
    Point,

    /// <summary>Anywhere in an ellipse of the emitter's size.</summary>
    Disc,

    /// <summary>On the ellipse's edge, flying outwards.</summary>
    Ring,

    /// <summary>Anywhere in a rectangle of the emitter's size.</summary>
    Box,
}

/// <summary>
/// Sends out particles and moves them in the plane of its object. All that describes them can be set while it
/// plays and counts for those that come after.
/// </summary>
public sealed partial class ParticleSystem : Renderer, IMoving
{
    [NotCopied] private readonly List<Particle> live = [];
    [NotCopied] private readonly RandomSource random = new();
    [NotCopied] private double clock;
    [NotCopied] private double owed;
    [NotCopied] private bool emitting;
    [NotCopied] private bool told = true;
    [NotCopied] private Vector3 lastPlace;

    /// <summary>Seconds in which particles come.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Begins anew after its duration until it is stopped.</summary>
    public bool Loop { get; set; }

    /// <summary>Particles per second.</summary>
    public float Rate { get; set; }

    public List<ParticleBurst> Bursts { get; set; } = [];

    /// <summary>No more are alive at once.</summary>
    public int Most { get; set; } = 300;

    public EmitterShape Shape { get; set; }

    public Vector2 ShapeSize { get; set; }

    /// <summary>Degrees, from the right by way of up; particles spread evenly about it.</summary>
    public float Direction { get; set; } = 90;

    /// <summary>Degrees in all: 360 is every way.</summary>
    public float Spread { get; set; } = 360;

    /// <summary>Distributes a burst's particles evenly over the spread angle and a box's height.</summary>
    public bool Even { get; set; }

    public FloatRange Life { get; set; } = 1;

    public FloatRange StartSpeed { get; set; } = 1;

    public FloatRange Size { get; set; } = 1;

    public FloatRange Angle { get; set; }

    /// <summary>Degrees per second.</summary>
    public FloatRange Spin { get; set; }

    /// <summary>Added to the speed in each second.</summary>
    public Vector2 Gravity { get; set; }

    /// <summary>Multiplies the size, from 0 to 1 of a particle's life.</summary>
    public Curve? SizeOverLife { get; set; }

    /// <summary>Red, green, blue and alpha from 0 to 1, multiplied with the picture, from 0 to 1 of a particle's life.</summary>
    public Curve? ColorOverLife { get; set; }

    public Sprite? Sprite { get; set; }

    /// <summary>Used without a sprite: an SVG path, filled white; empty gives a soft dot of light.</summary>
    public string Drawn { get; set; } = "";

    /// <summary>Particles keep their place when the object moves, like smoke.</summary>
    public bool StaysBehind { get; set; }

    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>0 freezes, 1 is the usual speed.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Ignores the time scale.</summary>
    public bool RealTime { get; set; }

    /// <summary>The same seed gives the same particles; 0 takes one from the world's source.</summary>
    public int Seed { get; set; }

    /// <summary>Called when no more particles come and the last one has gone.</summary>
    [field: NotCopied]
    public Action? Finished { get; set; }

    /// <summary>Particles come or are still alive.</summary>
    public bool IsPlaying => emitting || live.Count > 0;

    /// <summary>To be read and changed in place, until the next frame.</summary>
    public Span<Particle> Particles => CollectionsMarshal.AsSpan(live);

    bool IMoving.IsBusy => IsPlaying && !(emitting && Loop) && Speed > 0;

    /// <summary>From the beginning, with the systems of the objects below.</summary>
    public void Play()
    {
        foreach (var system in Object.GetComponentsInChildren<ParticleSystem>()) system.PlayAlone();
    }

    /// <summary>No more particles come, here and below; those that live go on unless they are to be cleared.</summary>
    public void Stop(bool clear = false)
    {
        foreach (var system in Object.GetComponentsInChildren<ParticleSystem>(includeInactive: true))
        {
            system.emitting = false;
            if (clear) system.live.Clear();
        }
    }

    void IMoving.Move(float seconds)
    {
        if (!IsPlaying)
        {
            TellFinished();
            return;
        }
        seconds = (RealTime ? Object.World.Clock.RealFrameTime : seconds) * Speed;
        if (seconds <= 0) return;
        if (StaysBehind) LeaveBehind();
        Age(seconds);
        if (emitting) Emit(seconds);
        Redraw();
        TellFinished();
    }

    protected internal override void OnEnabled()
    {
        Object.World.System<MotionSystem>().Add(this);
        if (PlaysAtOnce) PlayAlone();
    }

    protected internal override void OnDisabled()
    {
        Object.World.System<MotionSystem>().Remove(this);
        emitting = false;
        live.Clear();
        told = true;
    }

    private void PlayAlone()
    {
        if (!IsActiveAndEnabled) return;
        random.Seed = Seed != 0 ? Seed : Object.World.Random.NextSeed();
        live.Clear();
        clock = 0;
        owed = 0;
        emitting = true;
        told = false;
        lastPlace = Transform.Position;
        SendBursts(-1, 0);
        Redraw();
    }

    private void TellFinished()
    {
        if (told || IsPlaying) return;
        told = true;
        try
        {
            Finished?.Invoke();
        }
        catch (Exception fault)
        {
            Log.Error($"Finished of {this} failed", fault);
        }
    }

    private void Emit(float seconds)
    {
        var before = clock;
        clock += seconds;
        while (true)
        {
            var until = Math.Min(clock, Duration);
            SendBursts(before, until);
            owed += Rate * Math.Max(0, until - before);
            if (clock < Duration) break;
            if (!Loop || Duration <= 0)
            {
                emitting = false;
                break;
            }
            clock -= Duration;
            before = -1e-9;
        }
        // Spread the emissions over the frame, or a fast stream would come in clumps.
        var count = (int)owed;
        owed -= count;
        for (var i = 0; i < count; i++) Send(seconds * i / count);
    }

    private void SendBursts(double after, double until)
    {
        foreach (var burst in Bursts)
        {
            if (burst.Time <= after || burst.Time > until) continue;
            for (var i = 0; i < burst.Count; i++) Send(0, Even ? (i + 0.5f) / burst.Count : null);
        }
    }

    /// <param name="way">The direction within the spread, from 0 to 1; <c>null</c> for random.</param>
    private void Send(float age, float? way = null)
    {
        if (live.Count >= Most) return;
        var angle = (Direction + ((way ?? random.Next()) - 0.5f) * Spread) * MathF.PI / 180;
        var (sin, cos) = MathF.SinCos(angle);
        var ahead = new Vector2(cos, sin);
        var half = ShapeSize / 2;
        var place = Shape switch
        {
            EmitterShape.Ring => ahead * half,
            EmitterShape.Disc => InDisc() * half,
            EmitterShape.Box => new Vector2(random.Next() * 2 - 1, (way ?? random.Next()) * 2 - 1) * half,
            _ => Vector2.Zero,
        };
        var velocity = ahead * StartSpeed.At(random.Next());
        live.Add(new Particle
        {
            Position = place + velocity * age,
            Velocity = velocity,
            Age = age,
            Life = Life.At(random.Next()),
            Size = Size.At(random.Next()),
            Angle = Angle.At(random.Next()),
            Spin = Spin.At(random.Next()),
        });
    }

    private Vector2 InDisc()
    {
        var (sin, cos) = MathF.SinCos(random.Next() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(random.Next());
    }

    private void Age(float seconds)
    {
        var all = Particles;
        var kept = 0;
        var pull = Gravity * seconds;
        for (var i = 0; i < all.Length; i++)
        {
            ref var particle = ref all[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity += pull;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            all[kept++] = particle;
        }
        live.RemoveRange(kept, all.Length - kept);
    }

    /// <summary>The object's move, seen from its own plane, is taken back from the particles.</summary>
    private void LeaveBehind()
    {
        if (lastPlace == Transform.Position) return;
        var moved = Transform.InverseTransformPoint(lastPlace).AsVector2();
        lastPlace = Transform.Position;
        foreach (ref var particle in Particles) particle.Position += moved;
    }
}
