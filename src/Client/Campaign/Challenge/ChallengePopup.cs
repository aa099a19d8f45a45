/*
 * Creates its entries once by reflection and keeps them sorted for its whole life. Open refreshes
 * them through Init and then shows the popup; the entries' locks and marks are refreshed again
 * when the show animation starts. The lobby's hint and the tutorial's positions are read from the
 * same list, without the popup having to be open.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The door to everything that is played beside the arena. It holds one entry of each subclass of <see cref="ChallengePrefabBase"/>.</summary>
public class ChallengePopup : UIPopupBase
{
    private const float EntryPitch = 364;
    private const float Margins = 56;
    private const int MostEntriesInView = 5;

    [Part] private RectTransform paper = null!;
    [Part] private Transform entryRow = null!;
    [NotCopied] public readonly List<ChallengePrefabBase> ChallengePrefabList = [];

    /// <summary>The lobby asks it for its hint at every refresh.</summary>
    public override bool isImportant => true;

    public static void Open()
    {
        Screens.GetPopup<ChallengePopup>().Init();
        Screens.PopupDirectly<ChallengePopup>();
    }

    public void Init()
    {
        ChallengePrefabList.ForEach(static entry => entry.SetData());
        // Counted after SetData, since an entry may hide itself there. Three entries give 3 * 364
        // + 56 = 1148; from five on the width stays at 1876.
        var shown = Math.Min(MostEntriesInView, ChallengePrefabList.Count(static entry => entry.Object.Active));
        paper.SizeDelta = paper.SizeDelta with { X = shown * EntryPitch + Margins };
    }

    /// <summary>
    /// A locked entry gives no hint, even if it is new, because the player can't act on it.
    /// </summary>
    public bool IsShowRedHintInMainPanel() => ChallengePrefabList.Exists(static entry => entry.GetIsOpen() && (entry.isShowNewTag || entry.isShowRedHint));

    /// <returns>The entry's place among those that are shown; -1 if it isn't.</returns>
    public int GetSubItemPosition(string className) =>
        ChallengePrefabList.FindAll(static entry => entry.Object.Active).FindIndex(entry => entry.GetType().Name == className);

    public override void OnShowAnimationStart()
    {
        base.OnShowAnimationStart();
        ChallengePrefabList.ForEach(static entry => entry.UpdateLevelButton());
    }

    public void OnClick_ClosePopup() => Screens.ClosePopupDirectly<ChallengePopup>();

    protected override void OnCreated()
    {
        // A new concrete subclass joins without being registered here, but LoadUI must find a
        // template under its type name.
        ChallengePrefabList.AddRange(typeof(ChallengePopup).Assembly.GetTypes()
            .Where(static type => type is { IsAbstract: false } && type.IsSubclassOf(typeof(ChallengePrefabBase)))
            .Select(type => SceneObject.Instantiate(StaticDataGetter.LoadUI(type.Name), entryRow).GetComponent<ChallengePrefabBase>()!)
            .OrderBy(static entry => entry.Order));
        // Moving each entry to the end in turn leaves the row in the order of the list.
        ChallengePrefabList.ForEach(static entry => entry.Transform.SetAsLastSibling());
    }
}
