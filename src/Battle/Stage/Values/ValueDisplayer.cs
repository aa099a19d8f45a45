using System.Collections;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A number with an icon that jumps up where something has changed.</summary>
[NeedsRect]
public class ValueDisplayer : DisplayerBase
{
    /// <summary>The number starts on the figure's head: higher up it would seem to belong to whoever stands behind.</summary>
    private const float BelowHead = 56;
    private const float RoomToRise = 110;
    private const float IconAndGap = 74;

    /// <summary>Numbers whose heights differ by more than this don't touch.</summary>
    private const float RowHeight = 70;
    private const float NoteHeight = 42;

    /// <summary>Seconds in which a number can be read.</summary>
    private const float ReadingTime = 0.8f;

    [Part] public Text value = null!;
    [Part] public Image icon = null!;

    /// <summary>Says what has changed the number.</summary>
    [Part] public Text note = null!;

    /// <summary>They jump one after the other.</summary>
    public List<SceneObject> displayOB = [];

    public Sprite? goldIcon;
    public Sprite? ManaIcon;
    public Sprite? RewardMoneyIcon;
    public Sprite? RewardDiamondIcon;
    public Sprite? RewardNormalCardIcon;
    public Sprite? RewardRareCardIcon;
    public Sprite? RewardCharCardIcon;
    public Sprite? attackIcon;

    /// <summary>The faces of a die, that of 1 first.</summary>
    public List<Sprite> diceIcon = [];

    [NotCopied] private int display_count;
    [NotCopied] private float age;

    public bool IsBeingRead => age < ReadingTime;

    private float Height => note.Content.Length == 0 ? RowHeight : RowHeight + NoteHeight;

    /// <summary><c>null</c> for a number that belongs to a place of the interface.</summary>
    [NotCopied] private Vector3? placeOnStage;

    /// <summary>How far it stands beside its figure to make room for another figure's number.</summary>
    [NotCopied] private float aside;

    /// <summary>How far it stands below the place of its figure's first number.</summary>
    [NotCopied] private float drop;

    /// <param name="position">A place of the stage, or one of the interface with <paramref name="isFromUI"/>.</param>
    /// <returns>false if the place of the stage can't be seen: a battle that is being left has no camera.</returns>
    public bool Init(int value, Vector3 position, EWordType value_type, bool isFromUI)
    {
        placeOnStage = isFromUI ? null : position;
        if (isFromUI) Transform.Position = position;
        else if (!StandOnFigure(position)) return false;
        Show(value, value_type);
        if (GetComponent<Animator>() is { } animator) animator.SetTrigger(value_type is EWordType.HP_Add ? "Jump2" : "JumpQuick");
        return true;
    }

    /// <summary>Lets the next of <see cref="displayOB"/> jump, and then the others.</summary>
    public IEnumerator WordJump()
    {
        while (display_count < displayOB.Count)
        {
            if (displayOB[display_count++].GetComponent<Animator>() is { } animator) animator.SetTrigger("Jump");
            yield return Wait.FixedStep;
            yield return null;
        }
    }

    /// <summary>The camera may move on while the number is shown, as it does after a battle's last hit.</summary>
    protected override void OnLateFrame()
    {
        age += Clock.FrameTime;
        if (placeOnStage is { } head) StandOnFigure(head);
    }

    private bool StandOnFigure(Vector3 head)
    {
        if (!StagePlaces.TryGetOnCanvas(head, out var onCanvas)) return false;
        var place = (RectTransform)Transform;
        place.Position = onCanvas;
        if (place.Parent is not RectTransform screen) return true;
        var highest = (screen.Height / 2) - RoomToRise;
        place.AnchoredPosition = new(place.AnchoredPosition.X + aside, Math.Min(place.AnchoredPosition.Y - BelowHead, highest) - drop);
        return true;
    }

    /// <summary>Stands apart from all numbers that are still shown: two that touch read as one.</summary>
    public void MakeRoom(IReadOnlyCollection<ValueDisplayer> others)
    {
        if (placeOnStage is not { } head) return;
        foreach (var other in others.Where(other => other.placeOnStage == head).OrderBy(static other => other.drop))
            if (drop + Height > other.drop) drop = other.drop + other.Height;
        StandOnFigure(head);
        foreach (var other in others) MoveApart(other);
    }

    private void MoveApart(ValueDisplayer other)
    {
        if (placeOnStage is not { } head || other.placeOnStage is not { } otherHead || head == otherHead) return;
        var (own, its) = (Transform.LocalPosition, other.Transform.LocalPosition);
        var overlap = ((value.PreferredWidth + other.value.PreferredWidth) / 2) + IconAndGap - Math.Abs(own.X - its.X);
        if (overlap <= 0 || Math.Abs(own.Y - its.Y) > RowHeight) return;
        var push = MathF.CopySign(overlap / 2, own.X - its.X);
        MoveAside(push);
        other.MoveAside(-push);
    }

    private void MoveAside(float distance)
    {
        aside += distance;
        Transform.LocalPosition += new Vector3(distance, 0, 0);
    }

    private void Show(int amount, EWordType kind)
    {
        var (picture, color, text) = kind switch
        {
            EWordType.HP_Add => (goldIcon, BattleDisplayUtilities.HEAL_COLOR, $"+{amount}"),
            EWordType.HP_Minus => (goldIcon, BattleDisplayUtilities.DAMAGE_COLOR, $"-{amount}"),
            EWordType.Mana_Add => (ManaIcon, BattleDisplayUtilities.MANA_COLOR, Signed(amount)),
            EWordType.Mana_Minus => (ManaIcon, BattleDisplayUtilities.DAMAGE_COLOR, $"{amount}"),
            EWordType.RewardMoney => (RewardMoneyIcon, BattleDisplayUtilities.HEAL_COLOR, $"{amount}"),
            EWordType.RewardDiamond => (RewardDiamondIcon, BattleDisplayUtilities.HEAL_COLOR, $"{amount}"),
            EWordType.RewardNormalCard => (RewardNormalCardIcon, BattleDisplayUtilities.HEAL_COLOR, $"{amount}"),
            EWordType.RewardRareCard or EWordType.RewardEpicCard => (RewardRareCardIcon, BattleDisplayUtilities.HEAL_COLOR, $"{amount}"),
            EWordType.RewardCharCard => (RewardCharCardIcon, BattleDisplayUtilities.HEAL_COLOR, $"{amount}"),
            EWordType.Attack => (attackIcon, GoodOrBad(amount), Signed(amount) + "%"),
            EWordType.DiceControl => (diceIcon.ElementAtOrDefault(Math.Abs(amount) - 1), GoodOrBad(amount), ""),
            _ => (null, SKColors.White, ""),
        };
        // Ingredients fly as icons of their own, without a number.
        icon.Sprite = picture;
        icon.Enabled = picture is not null;
        value.Content = text;
        value.Style = value.Style with { Color = color.Lighter(0.75f), BottomColor = color };
    }

    private static string Signed(int amount) => amount < 1 ? $"{amount}" : $"+{amount}";

    private static SKColor GoodOrBad(int amount) => amount < 1 ? BattleDisplayUtilities.DAMAGE_COLOR : BattleDisplayUtilities.HEAL_COLOR;
}
