using Engine;
using SkiaSharp;

namespace ZarnGame.Battle;

/// <summary>A kind of wonder that may be built.</summary>
[NeedsRect]
public class BattleWonderBuildButton : Component
{
    private static readonly SKColor TooDear = new(255, 61, 61);

    [Part] public ButtonAnimationComponent button = null!;
    [Part] public Image wonderIcon = null!;
    [Part] public Text wonderName = null!;
    [Part] public Text cost = null!;
    [Part] public Text infoText = null!;
    [Part] public SceneObject lockPanel = null!;
    [Part] public Text lockText = null!;

    [field: NotCopied]
    public EWonderType wonderType { get; private set; }

    [field: NotCopied]
    public bool isLock { get; private set; }

    public void Init(EWonderType type)
    {
        wonderType = type;
        var row = WonderExcelManager.Instance.GetDataByID(type.ToString())!;
        wonderIcon.Sprite = StaticDataGetter.LoadWonderIcon(row.iconName);
        wonderName.Content = row.wonderName;
        button.SetInteractableAndGrey(false);
        ChangeInfoShow(false);
    }

    public void ChangeInfoShow(bool isShown) => infoText.Object.Active = isShown;

    /// <param name="level">The present level. What the next one does is told.</param>
    /// <param name="owner">The player who is asked; <c>null</c> outside a battle.</param>
    public void SetData(int level, bool isEnabled, PlayerBase? owner)
    {
        infoText.Content = WonderWords.Of(WonderExcelManager.Instance.GetDataByID($"{wonderType}")!, level + 1, owner);
        cost.Content = $"{WonderActionGetter.Instance.GetCostOfLevelUpWonder(level)}";
        cost.Color = isEnabled || isLock ? SKColors.White : TooDear;
        button.SetInteractableAndGrey(isEnabled);
    }

    /// <summary>A locked wonder says which arena opens it or, once the player has got there, that only this board lacks it.</summary>
    public void SetLock(bool isLock)
    {
        this.isLock = isLock;
        lockPanel.Active = isLock;
        var opensIn = ArenaExcelManager.Instance.GetWonderUnlockLevel(wonderType, EArenaType.Standard);
        var reached = ClientDataController.Instance.fromServerData.playerData?.playerDBEntity?.ArenaLV ?? 0;
        lockText.Content = reached < opensIn
            ? string.Format(Localizer.GetLocalization("UIWonderPanel", "unlockLevel"), opensIn)
            : Localizer.GetLocalization("UIWonderPanel", "cannotBuildForNoReason");
    }
}
