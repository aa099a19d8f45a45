using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// Throws a die so that it ends on a value: of the throws one is chosen by chance, and the die turned in it so that the
/// wanted number is on the face that will look up.
/// </summary>
public class CreateDiceFromValue_FlipVer : Component
{
    /// <summary>What is seen of the die: the throw moves this component's object, and this one is turned in it.</summary>
    [Part] public Transform childTr = null!;

    // The numbers on the faces.
    public int TopFaceValue = 2;
    public int BottomFaceValue = 5;
    public int LeftFaceValue = 3;
    public int RightFaceValue = 4;
    public int FrontFaceValue = 1;
    public int BackFaceValue = 6;

    private static readonly Vector3[] seuquenceOfAngle =
        [new(0, 0, 90), new(0, 0, 0), new(90, 0, 0), new(-90, 0, 0), new(180, 0, 0), new(0, 0, -90), new(0, 90, 0), new(0, -90, 0), new(0, 0, 180)];

    [NotCopied] private ClipPlayer anim = null!;
    [NotCopied] private Dictionary<int, DiceFace> valueToFaceDic = [];

    /// <summary>The throw is still under way.</summary>
    public bool Rolling => anim.IsPlaying;

    protected override void OnCreated()
    {
        anim = GetComponent<ClipPlayer>()!;
        InitValueToFaceDic();
    }

    /// <param name="targetLength">Seconds until it lies.</param>
    public void Init(int value, float targetLength)
    {
        SetRotation(FindRandomAnim(), valueToFaceDic[value]);
        var roll = anim.Clips[0];
        anim.Play(roll.Name, roll.Length / targetLength);
    }

    /// <returns>The face that looks up at the end of the throw.</returns>
    public int FindRandomAnim() => DiceThrows.ChooseFor(anim);

    public void SetRotation(int clipFace, DiceFace targetFace) => childTr.LocalEulerAngles = seuquenceOfAngle[DiceThrows.TurnFor(clipFace, (int)targetFace)];

    /// <summary>The throw calls it when the die meets the ground for the first time.</summary>
    public void TouchGround() => AudioManager.Instance.PlaySound("DiceLand");

    private void InitValueToFaceDic() => valueToFaceDic = new()
    {
        [FrontFaceValue] = DiceFace.Front,
        [TopFaceValue] = DiceFace.Top,
        [LeftFaceValue] = DiceFace.Left,
        [RightFaceValue] = DiceFace.Right,
        [BottomFaceValue] = DiceFace.Bottom,
        [BackFaceValue] = DiceFace.Back,
    };
}
