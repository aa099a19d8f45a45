using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a skeleton. An <see cref="Animator"/> on the same object moves its parts by clips that name them; without one it plays the skeleton's own clips
/// on tracks, later tracks overriding earlier ones.
/// </summary>
public sealed partial class SkeletonRenderer : Renderer, IMoving
{
    [NotCopied] private readonly List<SkeletonTrack?> tracks = [];
    private Skeleton? skeleton;
    private string skin = "";

    public Skeleton? Skeleton
    {
        get => skeleton;
        set
        {
            if (ReferenceEquals(skeleton, value)) return;
            skeleton = value;
            tracks.Clear();
            poses = [];
            Redraw();
        }
    }

    /// <summary>The first one when empty or unknown.</summary>
    public string Skin
    {
        get => skin;
        set => Set(ref skin, value);
    }

    /// <summary>Played in a loop as soon as the object is on; nothing when empty.</summary>
    public string StartsWith { get; set; } = "";

    /// <summary>The tracks stand still.</summary>
    public bool Frozen { get; set; }

    bool IMoving.IsBusy => !Frozen && tracks.Exists(static track => track is { IsBusy: true });

    /// <summary>From its start, whose pose shows at once. False when the skeleton has no such clip.</summary>
    public bool Play(string clip, bool loop = true, int track = 0)
    {
        if (skeleton is null || skeleton.Clips.Find(known => known.Name == clip) is not { } found)
        {
            Log.Warning($"The skeleton of {Object.Path} has no clip {clip}");
            return false;
        }
        while (tracks.Count <= track) tracks.Add(null);
        var player = tracks[track] ??= new SkeletonTrack(this);
        player.Play(found, loop);
        return true;
    }

    /// <summary>What the track moved goes back to rest.</summary>
    public void Stop(int track = 0)
    {
        if (track < tracks.Count && tracks[track] is { } player) player.Stop();
    }

    /// <summary>Parts go by their names: "head.rotation".</summary>
    public override ValueAccess<Vector4>? FindValue(string name)
    {
        var dot = name.IndexOf('.');
        if (dot < 0 || skeleton is null) return base.FindValue(name);
        var part = skeleton.Parts.FindIndex(known => known.Name.AsSpan().SequenceEqual(name.AsSpan(0, dot)));
        if (part < 0) return null;
        ValueAccess<Vector4>? access = name[(dot + 1)..] switch
        {
            "rotation" => new(o => new Vector4(Pose(o, part).Rotation, 0, 0, 0), (o, n) => Change(o, part).Rotation = n.X),
            "position" => new(o => new Vector4(Pose(o, part).Position, 0, 0), (o, n) => Change(o, part).Position = n.AsVector2(), 2),
            "scale" => new(o => new Vector4(Pose(o, part).Scale, 0, 0), (o, n) => Change(o, part).Scale = n.AsVector2(), 2, Scales: true),
            "order" => new(o => new Vector4(Pose(o, part).Order, 0, 0, 0), (o, n) => Change(o, part).Order = n.X),
            "active" => new(o => new Vector4(Pose(o, part).Active ? 1 : 0, 0, 0, 0), (o, n) => Change(o, part).Active = n.X >= 0.5f),
            _ => null,
        };
        return access is null ? null : access with { InSteps = true };

        static ref PartPose Pose(object on, int part) => ref ((SkeletonRenderer)on).Poses[part];

        static ref PartPose Change(object on, int part)
        {
            ((SkeletonRenderer)on).Redraw();
            return ref Pose(on, part);
        }
    }

    void IMoving.Move(float seconds)
    {
        if (Frozen) return;
        for (var i = 0; i < tracks.Count; i++)
        {
            if (tracks[i] is { } track) track.Move(seconds);
        }
    }

    protected internal override void OnEnabled()
    {
        Object.World.System<MotionSystem>().Add(this);
        if (StartsWith.Length > 0) Play(StartsWith);
    }

    protected internal override void OnDisabled() => Object.World.System<MotionSystem>().Remove(this);
}
