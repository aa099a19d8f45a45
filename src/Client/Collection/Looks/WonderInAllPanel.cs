/*
 * Fills the page of one wonder and redraws the part that depends on the level. Init has to come
 * first, because it stores the row that the other methods read, and it ends by choosing level 1.
 * The callback of the skin popup chooses level 1 as well, which is how a changed skin reaches the
 * picture.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A wonder on the collection's wonder page: what it does at each of its levels, in the player's skin.</summary>
[NeedsRect]
public class WonderInAllPanel : Component
{
    [Part] private Image wonderInBattleIcon = null!;
    [Part] private Text wonderName = null!;
    [Part] private Text wonderInfo = null!;
    [Part] private Text wonderCost = null!;
    [Part] private SceneObject unlockPanel = null!;
    [Part] private LocalizationWithParam lockedReasonText = null!;
    [Part] private List<PieceImage> levelBtnImageList = [];
    [NotCopied] private WonderExcelEntity excel = null!;

    private EWonderType wonderType => WonderSkins.TypeOf(excel);

    public void Init(WonderExcelEntity wonder)
    {
        excel = wonder;
        Object.Name = wonder.id;
        wonderName.Content = wonder.wonderName;
        var unlockArena = ArenaExcelManager.Instance.GetWonderUnlockLevel(wonderType, EArenaType.Standard);
        // Without a loaded account the comparison with null is false and the panel stays hidden.
        // Arena 3 against an unlock level of 5 shows it, arena 5 hides it.
        unlockPanel.Active = Player.playerDBEntity?.ArenaLV < unlockArena;
        lockedReasonText.Init($"{unlockArena}");
        OnClick_LevelBtn(1);
    }

    public void OnClick_LevelBtn(int level)
    {
        var power = Player.GetPlayerLevelUpExcelData()?.WonderPowerLevel ?? 1;
        wonderInfo.Content = excel.GetInfoDescWithLevel(level, power);
        wonderCost.Content = $"{WonderLevelExcelManager.Instance.GetDataBy_WonderID_Level(excel.id, level)?.manaCost}";
        foreach (var (index, button) in levelBtnImageList.Index()) button.Piece = index == level - 1 ? "button color=gold" : "button color=night";
        // Levels count from 1 and the list from 0, so level 3 takes index 2. If the skin has no
        // picture there, the previous sprite stays.
        if (WonderSkins.Pictures(WonderSkins.InUse(wonderType)).ElementAtOrDefault(level - 1) is { } picture) wonderInBattleIcon.Sprite = picture;
    }

    public void OnClick_ChangeSkin() => WonderSkins.OpenPopup(wonderType, () => OnClick_LevelBtn(1));
}
