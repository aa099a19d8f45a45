using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Records one throw after another. The clips of an earlier run are replaced only when all new ones exist.</summary>
public class CreateDiceAniController : Component
{
    private const string ClipFiles = "Dice_*";

    /// <summary>How far in front of the main camera the dice start.</summary>
    public float dicePosition_AtFrontOfCamera;
    public Vector3 force;
    public float torqueFactor;
    [Part] public SceneObject dicePre = null!;
    public int numberOfAni;

    /// <summary>The folder of the clips; nothing is written if empty.</summary>
    public string dir = "";

    [NotCopied] private int remainDiceToCreate;

    /// <summary>The die that is being recorded; in the end the last one, which stays.</summary>
    [NotCopied] private DiceForRecord? nowDice;

    [field: NotCopied] public bool isCreating { get; private set; }

    /// <summary>Holds this run's clips until it is complete.</summary>
    private string Staging => dir == "" ? "" : Path.Combine(dir, "recording");

    /// <summary>Deletes the clips in a folder, and nothing else.</summary>
    public static void ClearDir(string folder)
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.GetFiles(folder, ClipFiles)) File.Delete(file);
    }

    public void CreateDice()
    {
        var (view, random) = (Camera.Main!.Transform, Object.World.Random);
        var die = SceneObject.Instantiate(dicePre, Transform);
        die.Transform.Position = view.Position + view.Forward * dicePosition_AtFrontOfCamera;
        die.Transform.Rotation = RandomRotation(random);
        die.Active = true;
        nowDice = die.GetComponent<DiceForRecord>()!;
        nowDice.dirName = Staging;
        nowDice.force = force;
        nowDice.torqueFactor = torqueFactor;
    }

    protected override void OnStarted()
    {
        remainDiceToCreate = numberOfAni;
        ClearDir(Staging);
    }

    protected override void OnFrame()
    {
        if (isCreating && !nowDice!.saveFinish) return;
        if (remainDiceToCreate > 0)
        {
            if (nowDice != null) Destroy(nowDice.Object);
            CreateDice();
            remainDiceToCreate--;
            isCreating = true;
        }
        else if (isCreating)
        {
            isCreating = false;
            ReplaceClips();
        }
    }

    private void ReplaceClips()
    {
        if (dir == "") return;
        ClearDir(dir);
        foreach (var file in Directory.GetFiles(Staging, ClipFiles)) File.Move(file, Path.Combine(dir, Path.GetFileName(file)));
        if (Directory.GetFileSystemEntries(Staging).Length == 0) Directory.Delete(Staging);
    }

    /// <summary>Every rotation is equally likely.</summary>
    private static Quaternion RandomRotation(RandomSource random)
    {
        var share = random.Next();
        var (first, second) = (MathF.SinCos(random.Next(0, MathF.Tau)), MathF.SinCos(random.Next(0, MathF.Tau)));
        var (a, b) = (MathF.Sqrt(1 - share), MathF.Sqrt(share));
        return new(a * first.Sin, a * first.Cos, b * second.Sin, b * second.Cos);
    }
}
