/*
 * Pages through the arena levels of the ladder in ArenaType. Open sets that ladder before it shows
 * the panel, because OnShowAnimationStart begins at the player's own level on it. The arrow
 * buttons go through Page, which checks the bounds, to ShowLevel, which stores the level in
 * showArenaLevel and refreshes the parts. SetSlotData ends that refresh by collecting the slot
 * effects, which OnClick_SlotInfo later hands to its popup. The nested Entry opens the standard
 * ladder for players who qualify.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The levels of a ladder, one at a time: the board, its special slots, and the cards, heroes and wonders that it unlocks.</summary>
public class ArenaInfoPanel : UIPanelBase
{
    private const float SlotsMargins = 64;
    private const float SlotsRowHeight = 60;

    /// <summary>The ladder of the next showing.</summary>
    [NotCopied] public EArenaType ArenaType = EArenaType.Standard;

    [Part] private Image backgroundIamge = null!;
    [Part] private ArenaHeading heading = null!;
    [Part] private ArenaMapView map = null!;
    [Part] private ArenaUnlockRow unlockCardPanel = null!;
    [Part] private SceneObject leftButton = null!;
    [Part] private SceneObject rightButton = null!;
    [Part] private SceneObject ownArenaMark = null!;
    [Part] private SceneObject populateSlot = null!;
    [Part] private Image slotUIPrefab = null!;
    [Part] private ArenaInfo_CardGrowthInfo cardGrowthInfo = null!;
    [Part] private LevelUpEventShopInArenaInfoPanel levelUpEventShopPanel = null!;
    [Part] private List<SceneObject> areaStandardModeOnly = [];
    [NotCopied] private readonly List<Image> slotInstantiateUIList = [];
    [NotCopied] private List<MapSlotEffectBase> slotEffects = [];

    [field: NotCopied]
    public int showArenaLevel { get; private set; }

    public int MyArenaLevel => ArenaType.PlayerLevel();

    private int minArenaLevel => ArenaExcelManager.Instance.GetMinLv(ArenaType);

    private int maxArenaLevel => ArenaExcelManager.Instance.GetMaxLv(ArenaType);

    public static void Open(EArenaType ladder)
    {
        Screens.GetPanel<ArenaInfoPanel>().ArenaType = ladder;
        Screens.ShowPanel<ArenaInfoPanel>();
    }

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        Screens.HideAllUIBase<UIBarBase>();
        // A from of 0 marks a first showing without a direction; Page passes its step of -1 or 1
        // instead.
        ShowLevel(MyArenaLevel, from: 0);
    }

    public override void OnPress_SmartphonePrev() => OnClick_BackButton();

    public void OnClick_BackButton() => Screens.GoBack(this);

    public void OnClick_LeftButton() => Page(-1);

    public void OnClick_RightButton() => Page(1);

    public void OnClick_SlotInfo()
    {
        if (Screens.PopupDirectly<ArenaInfo_TileInfoPopup>() is { } popup) popup.SetData(slotEffects);
    }

    public void Onclick_ShowChestDetail()
    {
        // The level is set before the popup opens, so that it opens with the chests of the level
        // on view.
        Screens.GetPopup<ChestDetailInfoPanel>().Init(showArenaLevel);
        Screens.PopupDirectly<ChestDetailInfoPanel>();
    }

    private void Page(int step)
    {
        // The arrows are hidden at the ends, but a direct call can still arrive, as from a loop
        // that clicks on. At the top level a step of 1 fails the check and changes nothing.
        if (showArenaLevel + step is var level && level >= minArenaLevel && level <= maxArenaLevel) ShowLevel(level, step);
    }

    private void ShowLevel(int level, int from)
    {
        // Has to be set before SetSlotData runs, which reads this property and takes no level.
        showArenaLevel = level;
        leftButton.Active = level > minArenaLevel;
        rightButton.Active = level < maxArenaLevel;
        ownArenaMark.Active = level == MyArenaLevel;
        backgroundIamge.Sprite = ArenaType.SkyOf(level);
        heading.Show(ArenaType, level);
        unlockCardPanel.Show(ArenaType, level, canClick: true, originLv: -1);
        cardGrowthInfo.SetArena(level, MyArenaLevel);
        foreach (var part in areaStandardModeOnly) part.Active = ArenaType == EArenaType.Standard;
        levelUpEventShopPanel.ShowShopOf(level);
        map.Show(ArenaType, level, from);
        SetSlotData();
    }

    /// <summary>One effect for each icon on the board, including those that a slot may draw at the start of a battle.</summary>
    private void SetSlotData()
    {
        var board = MapLoader.Instance.LoadMap(ArenaType.LookOf(showArenaLevel).mapFileName, null)!;
        // Joins the effects of fixed slots with those of the groups. OfType drops nulls and
        // effects of other types, and effects that share an icon count once, so the popup lists a
        // single row for them too.
        slotEffects = [.. board.originListData.Select(static slot => slot.slotEffect).Concat(board.effectByGroup.Values.SelectMany(static group => group))
            .OfType<MapSlotEffectBase>().Where(static effect => effect.IsShowInMapPreview()).DistinctBy(static effect => RowOf(effect).iconName)];
        populateSlot.Active = GameDefinitions.Instance.SHOW_POPULATE_SLOT_AT_ARENA_INFO && slotEffects.Count > 0;
        // Two icons fit in a row and the division rounds up: 3 effects give (3 + 1) / 2 = 2 rows,
        // so 64 + 60 * 2 = 184.
        populateSlot.Rect.Height = SlotsMargins + SlotsRowHeight * ((slotEffects.Count + 1) / 2);
        slotInstantiateUIList.Fill(slotUIPrefab, slotEffects, static (icon, effect) => icon.Sprite = StaticDataGetter.LoadSlotSprite(RowOf(effect).iconName));
    }

    /// <summary>
    /// The key is the name of the effect's runtime class, so renaming such a class breaks the
    /// lookup unless the table's ID changes with it.
    /// </summary>
    internal static MapSlotExcelEntity RowOf(MapSlotEffectBase effect) => MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name)!;

    private sealed class Entry : LobbyFeature
    {
        public override string ButtonId => "arenaInfo";

        /// <summary>The maps that lead here aren't lobby buttons, which would check the requirements themselves.</summary>
        public override void OnClick()
        {
            string reason = "", requirement = "";
            // Comparing with false lets a missing constraint row count as qualified. The check is
            // then skipped, which is why both texts need a starting value.
            if (SystemConstraintExcelManager.Instance.GetDataByID(ButtonId)?.CheckIfPlayerQualified(Player, out reason, out requirement) == false)
                ButtonAnimationComponent_WithLevel.Explain(reason, requirement);
            else Open(EArenaType.Standard);
        }
    }
}
