using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// Throws a die so that it ends on a value by swapping its faces' textures, where <see cref="CreateDiceFromValue_FlipVer"/> turns it. The
/// renderer's slots are in the order of <see cref="CreateDiceMesh"/>.
/// </summary>
public class CreateDiceFromValue : Component
{
    /// <summary>The numbers on the six slots after each of the nine turns of a die.</summary>
    private static readonly int[][] sequenceOfTex =
    [
        [5, 1, 3, 2, 6, 4], [1, 2, 3, 6, 5, 4], [1, 3, 5, 6, 4, 2], [1, 4, 2, 6, 3, 5], [1, 5, 4, 6, 2, 3],
        [2, 6, 3, 5, 1, 4], [4, 2, 1, 3, 5, 6], [3, 2, 6, 4, 5, 1], [6, 5, 3, 1, 2, 4],
    ];

    [Part] public MeshRenderer mr = null!;

    /// <summary>The face of 1 first; without them the die is ivory.</summary>
    public List<Texture> texList = [];

    [NotCopied] private ClipPlayer anim = null!;

    public bool Rolling => anim.IsPlaying;

    /// <summary>The numbers of the six slots when the clip's face is to show the value.</summary>
    public static IReadOnlyList<int> NumbersFor(int clipFace, int value) => sequenceOfTex[DiceThrows.TurnFor(clipFace, value)];

    /// <param name="targetLength">Seconds until it lies.</param>
    public void Init(int value, float targetLength)
    {
        SetMat(FindRandomAnim(), value);
        var roll = anim.Clips[0];
        anim.Play(roll.Name, roll.Length / targetLength);
    }

    /// <returns>The face that is up at the end of the chosen throw.</returns>
    public int FindRandomAnim() => DiceThrows.ChooseFor(anim);

    public void SetMat(int clipFace, int value)
    {
        foreach (var (slot, number) in NumbersFor(clipFace, value).Index())
            mr.SetTexture(slot, number <= texList.Count ? texList[number - 1] : DieRenderer.PlainFace(number));
    }

    /// <summary>Called by the throw's clip.</summary>
    public void TouchGround() => AudioManager.Instance.PlaySound("DiceLand");

    protected override void OnCreated() => anim = GetComponent<ClipPlayer>()!;
}
