using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Throws a physical die and records its way as a clip named after the face that ends up on top.</summary>
public class DiceForRecord : Component
{
    private const float SampleSeconds = 0.036f;

    public Vector3 force;
    public float torqueFactor;
    [Part] public Renderer mr = null!;

    /// <summary>Where the clip is written; nowhere if empty.</summary>
    public string dirName = "";

    [NotCopied] public bool saveFinish;

    [NotCopied] private readonly List<CurveKey> posHistory = [];
    [NotCopied] private readonly List<CurveKey> rotHistory = [];
    [NotCopied] private RigidBody rb = null!;
    [NotCopied] private GetDiceValue diceScript = null!;
    [NotCopied] private float timePassed;
    [NotCopied] private float timeSinceLast = float.MaxValue;

    /// <summary><c>null</c> until the die lies.</summary>
    [field: NotCopied] public AnimationClip? Clip { get; private set; }

    public void RecordPosAndRot()
    {
        var turn = Transform.Rotation.AsVector4();

        // Both signs are the same rotation, but only one interpolates the short way from the last key.
        if (rotHistory.Count > 0 && Vector4.Dot(turn, rotHistory[^1].Value) < 0) turn = -turn;
        posHistory.Add(new(timePassed, new Vector4(Transform.Position, 0)));
        rotHistory.Add(new(timePassed, turn));
    }

    /// <summary>Makes and saves the clip, and gives it to the die's own player for a preview.</summary>
    public void CreateAnimation(int value)
    {
        Log.Info($"The die shows face {value}");
        Clip = CreateClip(value);
        if (GetComponent<ClipPlayer>() is { } anim) anim.Clips.Add(Clip);
        saveFinish = true;
    }

    public AnimationClip CreateClip(int value)
    {
        AnimationClip clip = new();
        clip.Curves.Add(new("position", new Curve(3, [.. posHistory])));
        clip.Curves.Add(new("rotation", new Curve(4, [.. rotHistory])));
        SaveAnim(clip, value);
        return clip;
    }

    /// <summary>Names the clip after its face and the number of that face's clips in the folder.</summary>
    public void SaveAnim(AnimationClip clip, int value)
    {
        var count = Directory.Exists(dirName) ? Directory.GetFiles(dirName, $"Dice_{value}_*{DiceClipFile.Extension}").Length : 0;
        clip.Name = $"Dice_{value}_{count}";
        if (dirName != "") DiceClipFile.Write(dirName, clip);
    }

    public void Freeze() => rb.IsFrozen = true;

    public void HideRenderer() => mr.Enabled = false;

    public void ShowRenderer() => mr.Enabled = true;

    protected override void OnCreated()
    {
        rb = GetComponent<RigidBody>()!;
        diceScript = GetComponent<GetDiceValue>()!;
    }

    protected override void OnStarted()
    {
        var random = Object.World.Random;
        var (sin, cos) = MathF.SinCos(random.Next(0, MathF.Tau));
        rb.AddImpulse(force);
        rb.AddTorqueImpulse(new Vector3(cos, sin, 0) * (MathF.Sqrt(random.Next()) * torqueFactor));
    }

    protected override void OnFrame()
    {
        if (saveFinish) return;
        timePassed += Clock.FrameTime;
        timeSinceLast += Clock.FrameTime;

        // The last key is the pose at rest, whenever that comes.
        if (timeSinceLast > SampleSeconds || diceScript.value != 0)
        {
            RecordPosAndRot();
            timeSinceLast = 0;
        }

        if (diceScript.value != 0) CreateAnimation(diceScript.value);
    }
}
