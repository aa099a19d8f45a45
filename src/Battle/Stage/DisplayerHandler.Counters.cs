using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The counters on the screen that gains fly to.</summary>
public partial class DisplayerHandler
{
    [NotCopied] private readonly Dictionary<int, IPlayerBlock> infoPanel_dic = [];

    /// <summary>Registered by the input panel; <c>null</c> in battles without ingredients.</summary>
    [NotCopied] public BattleOwnedIngredientArea? shopUIScrpit;

    public void InitialInfoPanel(int playerIndex, IPlayerBlock panel) => infoPanel_dic[playerIndex] = panel;

    /// <summary>What the players' blocks cover.</summary>
    public IEnumerable<RectTransform> BlockParts() => infoPanel_dic.Values.Where(Exists).SelectMany(static block => block.Parts);

    /// <summary>The players whose block or life bar lies under a point of the screen. Blocks are drawn over life bars.</summary>
    public IEnumerable<int> OwnersAt(Vector2 point)
    {
        var canvas = OverlapUIManager.Instance.myCanvas;
        foreach (var (player, block) in infoPanel_dic)
        {
            if (Exists(block) && ScreenPoints.IsInside(block.Parts.First(), point, canvas.Camera)) yield return player;
        }
        if (!ScreenPoints.ToLocal(canvas.Transform, point, canvas.Camera, out var place)) yield break;
        var bars = newHPBar_dic.Where(shown => Exists(shown.Value) && shown.Value.Area?.Contains(place.X, place.Y) == true);
        foreach (var (player, _) in bars.OrderByDescending(static shown => shown.Value.Transform.SiblingIndex)) yield return player;
    }

    public void InitialShopIngredientUIPlace(BattleOwnedIngredientArea? shopUIScrpit) => this.shopUIScrpit = shopUIScrpit;

    /// <summary>Where a gain of the interface flies to, in the world.</summary>
    public bool GetTargetPos(int playerIndex, EWordType str_type, out Vector3 targetPos)
    {
        targetPos = default;
        if (BlockOf(playerIndex) is not { } block) return false;
        if (str_type is EWordType.Mana_Add && playerIndex == thisClientIndex)
        {
            targetPos = OwnManaPlace;
            return targetPos != Vector3.Zero;
        }
        var counter = str_type switch
        {
            EWordType.HP_Add => block.LifeIcon,
            EWordType.Mana_Add => block.ManaIcon,
            EWordType.DiceControl => block.Portrait,
            _ => null,
        };
        if (counter != null) targetPos = counter.Position;
        return counter != null;
    }

    /// <summary>Other players' emojis can be switched off.</summary>
    public void SetEmojiWindow(int playerIndex, string emoji_index)
    {
        if (ClientDataController.Instance.clientLocalData.useEmojiMute && playerIndex != thisClientIndex) return;
        if (BlockOf(playerIndex) is { } block) block.ShowEmoji(emoji_index);
    }

    /// <summary>The hand shows this client's mana.</summary>
    private static Vector3 OwnManaPlace =>
        OverlapUIManager.HasInstance && OverlapUIManager.Instance.IsPanelExist<BattleInputPanel1>()
        && OverlapUIManager.Instance.GetPanel<BattleInputPanel1>().handPanelV3 is { } hand && hand != null
            ? hand.ManaGainTextPos
            : Vector3.Zero;

    private IPlayerBlock? BlockOf(int playerIndex) => infoPanel_dic.TryGetValue(playerIndex, out var block) && Exists(block) ? block : null;

    /// <summary>Where a gain of the board flies to.</summary>
    private Vector3? FindCounter(int playerIndex, EWordType kind)
    {
        if (kind is EWordType.Ingredient) return shopUIScrpit != null ? shopUIScrpit.ingredientImage.Transform.Position : null;
        if (BlockOf(playerIndex) is not { ManaIcon: { } mana } block) return null;
        return kind is EWordType.Mana_Add ? mana.Position : block.LifeIcon is { } life ? life.Position : null;
    }

    /// <summary>The player's counter rolls on when the icons arrive.</summary>
    private void TellCounter(int playerIndex, EWordType kind, VundoConvergenceEffect? flight)
    {
        if (kind is not EWordType.Ingredient && flight is not null && BlockOf(playerIndex) is { } block)
            block.ExpectGain(flight.GetGapTime(), flight.GetReachTime());
    }
}
