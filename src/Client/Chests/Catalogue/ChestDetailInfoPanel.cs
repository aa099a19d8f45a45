/*
 * Makes one button for each listed chest type when it is created, then shows one type at one arena
 * level at a time. A press on a type goes through SelectChest and the arrows go through SelectLv;
 * both end in SelectLv, which finds the row and hands it to ShowContent. The choice is kept in
 * nowChooseChest and nowChooseLv. Levels are looked up in the rows of the chosen type, so the type
 * has to be set before the level.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The catalogue of chests: what each type holds at each arena level, and the chances of its additional cards.</summary>
public class ChestDetailInfoPanel : UIPopupBase
{
    private const string Category = "UIChestDetailInfoPanel";

    [Part] public Transform populateChestTypePlace = null!;
    [Part] public ChestPreInChestDetailPanel chestPre = null!;
    [Part] public Transform populateMustInfoPlace = null!;
    [Part] public Transform populateAdditionalRatioPlace = null!;
    [Part] public RarityAndAmountInChestDetailPanel mustInfoPre = null!;
    [Part] public Image chestImage = null!;
    [Part] public Text chestName = null!;
    [Part] public Text chestRule = null!;
    [Part] public Text totalCardAmountText = null!;
    [Part] public Text totalMoneyAmount = null!;
    [Part] public Text totalCreditAmount = null!;
    [Part] public Text addtionalCardAmountText = null!;
    [Part] public Text arenaName = null!;
    [Part] public Text arenaStyleName = null!;
    [Part] public SceneObject leftButton = null!;
    [Part] public SceneObject rightButton = null!;

    /// <summary>
    /// Filled in display order, so its first entry is the type that OnShow selects.
    /// </summary>
    [NotCopied] private readonly OrderedDictionary<string, ChestPreInChestDetailPanel> instantiateChestDic = [];
    [NotCopied] private string nowChooseChest = "";
    [NotCopied] private int nowChooseLv = -1;

    /// <summary>
    /// Rows by arena level in ascending order. It is asked for anew at each use and so follows
    /// nowChooseChest.
    /// </summary>
    private SortedList<int, ChestInfoExcelEntity> Tiers => ChestInfoExcelManager.Instance.getTableByType(nowChooseChest);

    /// <summary>Call it before the popup is shown.</summary>
    public void Init(int arenaLv) => nowChooseLv = arenaLv;

    public override void OnShow()
    {
        base.OnShow();
        // Each showing starts at the first type again. Nothing is selected while no type is
        // listed.
        if (instantiateChestDic.Count > 0) SelectChest(instantiateChestDic.GetAt(0).Key);
    }

    public void SelectChest(string chestType)
    {
        nowChooseChest = chestType;
        foreach (var (type, button) in instantiateChestDic) button.SetToSelect(type == chestType);
        var ownLevel = Player.playerDBEntity?.ArenaLV ?? 0;
        // The level in view is kept if the new type has it, then the player's own arena is tried,
        // then the lowest row. With rows 3 to 8 and nowChooseLv at -1, a player in arena 5 sees 5
        // and a player in arena 1 sees 3. Without rows the level is 0 and SelectLv returns at
        // once.
        SelectLv(Tiers.ContainsKey(nowChooseLv) ? nowChooseLv : Tiers.ContainsKey(ownLevel) ? ownLevel : Tiers.Keys.FirstOrDefault());
    }

    /// <summary>Does nothing for a level that the chest type has no row for.</summary>
    public void SelectLv(int arenaLv)
    {
        if (!Tiers.TryGetValue(arenaLv, out var content)) return;
        nowChooseLv = arenaLv;
        // An arrow is shown only if the neighbouring level has a row, so a gap in the levels stops
        // the browsing just as an end does.
        leftButton.Active = Tiers.ContainsKey(arenaLv - 1);
        rightButton.Active = Tiers.ContainsKey(arenaLv + 1);
        arenaName.Content = string.Format(Localizer.GetLocalization("UIMainChest", "Arena"), arenaLv);
        arenaStyleName.Content = ArenaSettingExcelManager.Instance.GetMapFileNameByArenaLv(arenaLv, EArenaType.Standard)?.arenaStyleName ?? "";
        ShowContent(content, ChestMainExcelManager.Instance.GetDataByID(nowChooseChest)!);
    }

    public void Onclick_PreLv() => SelectLv(nowChooseLv - 1);

    public void Onclick_NextLv() => SelectLv(nowChooseLv + 1);

    public void Onclick_CloseButton() => Screens.ClosePopupDirectly<ChestDetailInfoPanel>();

    protected override void OnCreated()
    {
        // A negative chestDetailOrder keeps a type out of the catalogue.
        foreach (var type in ChestMainExcelManager.Instance.GetList().Where(static type => type.chestDetailOrder >= 0)
            .OrderBy(static type => type.chestDetailOrder))
            (instantiateChestDic[type.chestType] = Copy(chestPre, populateChestTypePlace)).Init(type, SelectChest);
    }

    private void ShowContent(ChestInfoExcelEntity content, ChestMainExcelEntity type)
    {
        chestImage.Sprite = StaticDataGetter.LoadUIChestSprite(type.closeImageName);
        chestName.Content = type.chestName;
        chestRule.Content = content.GetDescriptionTitle();
        totalCardAmountText.Content = Counts.Times(content.totalCard);
        totalMoneyAmount.Content = $"{content.minGold}-{content.maxGold}";
        totalCreditAmount.Content = $"{content.minSoul}-{content.maxSoul}";
        // The parent is switched off rather than the text, so whatever stands beside the amount
        // goes with it.
        totalCreditAmount.Transform.Parent!.Object.Active = content.maxSoul > 0;
        var additional = content.GetAdditionalCardNumber();
        addtionalCardAmountText.Content = additional == 0 ? "" : string.Format(Localizer.GetLocalization(Category, "additionalCards"), additional);

        // Copy only adds rows, so those of the former choice must be removed first.
        populateMustInfoPlace.RemoveAllChilds();
        populateAdditionalRatioPlace.RemoveAllChilds();
        // Guaranteed cards and chances both depend on this tier, so they must be given the same
        // one.
        var tier = type.CardTier(content.lv);
        foreach (var (rarity, count) in content.GuaranteedCards(tier)) Copy(mustInfoPre, populateMustInfoPlace).Init(rarity, Counts.Times(count));
        // The chance is a fraction: 0.125 becomes 12.50%, with a decimal point in every culture.
        foreach (var (rarity, chance) in content.AdditionalCardChances(tier))
            Copy(mustInfoPre, populateAdditionalRatioPlace).Init(rarity, FormattableString.Invariant($"{chance * 100:0.00}%"));
    }

    private static T Copy<T>(T pattern, Transform parent) where T : Component
    {
        // The whole object is copied and then switched on, so that a hidden pattern still gives a
        // visible row.
        var copy = SceneObject.Instantiate(pattern.Object, parent);
        copy.Active = true;
        return copy.GetComponent<T>()!;
    }
}
