/*
 * Lists decorations of one type at a time, in an order the player can step through. Init fills the
 * type entries and selects the first; OnClick_SelectType and NextSortingMethod each change one
 * part of the state, the type or the order, and then call RefreshGrid, which rebuilds the grid
 * from both. The static checks tell whether anything can be combined, and feed the red hints of
 * the type entries.
 */
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>The catalogue of all decorations, by type.</summary>
public class HomelandIllustrationPopup : UIPopupBase
{
    /// <summary>
    /// The sorting button steps through this list from top to bottom, and sortingMethodFacilityNum
    /// is an index into it, not a value of the enum.
    /// </summary>
    private static readonly IReadOnlyList<(FacilitySortingType Order, string TextId)> normalFacilitySortTypeList =
    [
        (FacilitySortingType.Default, "SortingDefault"), (FacilitySortingType.RarityUp, "SortingRarityUP"),
        (FacilitySortingType.RarityDown, "SortingRarityDown"), (FacilitySortingType.canCombine, "SortingCombined"),
    ];

    [Part] private HomelandIllustrationTypeTemplate typeTemplate = null!;
    [Part] private HomelandIllustrationFacilityTemplate faciTemplate = null!;
    [Part] private SceneObject sortingBtn = null!;
    [Part] private Text sortingBtnTxt = null!;

    [NotCopied] private readonly List<HomelandIllustrationTypeTemplate> typeItems = [];
    [NotCopied] private readonly List<HomelandIllustrationFacilityTemplate> faciItems = [];
    [NotCopied] private int sortingMethodFacilityNum;
    /// <summary>
    /// The selected type; null until Init has run, and RefreshGrid does nothing while it is.
    /// </summary>
    [NotCopied] private HomeLandDecoTypeExcelEntity? Excel;

    /// <summary>The ids of the decorations in the grid, in its order.</summary>
    public IEnumerable<string> IDsort => faciItems.Where(static entry => entry.Object.Active).Select(static entry => entry.excel.DecoID);

    public static bool HasCanCombineByType(EDecoType type) => HomeLandFacilityExcelManager.Instance.GetAllFacilityByType(type).Exists(Player.CanCombine);

    public static bool HasAnyCanCombine() => HomeLandFacilityExcelManager.Instance.GetList().Exists(Player.CanCombine);

    public void Init()
    {
        var types = HomeLandDecoTypeExcelManager.Instance.GetList();
        Fill(typeItems, typeTemplate, types, static (entry, type, index) => entry.SetData(type, index));
        // The order is reset before the selection, which already draws the grid with it. The type
        // entries are filled earlier still, because selecting also highlights one of them.
        sortingMethodFacilityNum = 0;
        OnClick_SelectType(types[0], 0);
        ShowButtons(true);
    }

    public void OnClick_SelectType(HomeLandDecoTypeExcelEntity type, int index)
    {
        Excel = type;
        RefreshGrid();
        // The index is the entry's place in typeItems, as handed out in Init; one entry is lit and
        // the others go back to normal.
        foreach (var (place, entry) in typeItems.Index()) entry.SetHighLight(place == index);
    }

    public void NextSortingMethod()
    {
        // After the last order the remainder leads back to the first: (3 + 1) % 4 is 0.
        sortingMethodFacilityNum = (sortingMethodFacilityNum + 1) % normalFacilitySortTypeList.Count;
        RefreshGrid();
    }

    public void OnClick_Quit() => Screens.ClosePopupDirectly(GetType());

    /// <summary>
    /// Rechecks only the type entries; the grid's own entries keep what they show until
    /// RefreshGrid.
    /// </summary>
    public void UpdateRedHint()
    {
        foreach (var entry in typeItems) entry.CheckRedHint();
    }

    public void ShowButtons(bool isShown) => sortingBtn.Active = isShown;

    /// <summary>
    /// Lower ranks come first. Negating turns the order round: rarities 1 and 3 rank as -1 and -3,
    /// so 3 leads. The default gives all the same rank and leaves the order to the ids.
    /// </summary>
    private static int RankOf(HomeLandFacilityExcelEntity deco, FacilitySortingType order) => order switch
    {
        FacilitySortingType.RarityUp => (int)deco.decoRarity,
        FacilitySortingType.RarityDown => -(int)deco.decoRarity,
        FacilitySortingType.canCombine => Player.CanCombine(deco) ? 0 : 1,
        _ => 0,
    };

    private void RefreshGrid()
    {
        if (Excel == null) return;
        var (order, textId) = normalFacilitySortTypeList[sortingMethodFacilityNum];
        sortingBtnTxt.Content = TextOf(textId);
        // Equal ranks are settled by id, compared ordinally, so the order is the same in every
        // language setting.
        var sorted = HomeLandFacilityExcelManager.Instance.GetAllFacilityByType(Excel.DecoType)
            .OrderBy(deco => RankOf(deco, order)).ThenBy(static deco => deco.DecoID, StringComparer.Ordinal).ToList();
        Fill(faciItems, faciTemplate, sorted, static (entry, deco, _) => entry.SetData(deco));
    }
}
