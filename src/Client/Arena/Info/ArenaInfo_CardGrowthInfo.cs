using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>How far an arena lets the growth of cards raise a hero's strength. Hidden while growth is off, or if the arena sets no limit.</summary>
[NeedsRect]
public class ArenaInfo_CardGrowthInfo : Component
{
    public SKColor colorForCurrentArenaLimit = Palette.Gold;
    public SKColor colorForNotCurrentArenaLimit = SKColors.White;

    [Part] private Text limitText = null!;
    [NotCopied] private int arenaLv;
    [NotCopied] private bool isMyArena;

    public void SetArena(int arenaLv, int nowMyArena)
    {
        this.arenaLv = arenaLv;
        isMyArena = arenaLv == nowMyArena;
        var limit = GrowthLimitForArenaExcelManager.Instance.GetDataByID(arenaLv);
        Object.Active = GameDefinitions.Instance.ACRIVE_CARD_AND_CHAR_GROWTH_VALUE && limit is not null;
        limitText.Content = $"{AttributeTextHandler.Format((limit?.LimitValue ?? 0) + 100)}%";
        limitText.Color = isMyArena ? colorForCurrentArenaLimit : colorForNotCurrentArenaLimit;
    }

    public void Onclick_InfoButton()
    {
        Screens.GetPanel<GrowthLimitDescriptionBar>(EUIPanelType.Bar).Init(Object.Rect, arenaLv, isMyArena);
        Screens.ShowBar<GrowthLimitDescriptionBar>();
    }
}
