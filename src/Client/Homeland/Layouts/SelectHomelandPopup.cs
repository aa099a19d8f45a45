/*
 * Shows the player's layouts followed by the offer of a new one and the default, and leads on to
 * the editor, the catalogue and the gacha. RefreshGrid rebuilds the entries from the player's data
 * and is called again by the entries after a choice or a purchase. Separately, OnFrame starts the
 * first visit's tutorial through the parent panel's state, and OnDisabled takes that state back.
 */
using System.Collections;
using System.Numerics;
using Engine;
using static ZarnGame.Client.HomelandScreens;

namespace ZarnGame.Client;

/// <summary>The collection's page of the player's layouts.</summary>
[NeedsRect]
public class SelectHomelandPopup : Component, ICollectionChooser
{
    private const string FirstVisitFlag = "MentionHomeland";

    /// <summary>The shop sells the decorations' gacha only to players with this flag.</summary>
    private const string GachaFlag = "TutorialFreeGacha";

    [Part] private HomelandSelectUsingTemplate template = null!;
    [Part] private HomelandSelectUsingTemplate buyNewTemplate = null!;
    [Part] private HomelandSelectUsingTemplate defaultTempalte = null!;
    [Part] private SceneObject IllustrationRedHint = null!;

    [NotCopied] private readonly List<HomelandSelectUsingTemplate> allItems = [];
    [NotCopied] private Routine? entering;

    public void Init()
    {
        RefreshGrid();
        if (!Player.HasFlag(GachaFlag)) new SetPlayerFlagRequestAndResponseHandler(GachaFlag, "True").Send();
    }

    public void RefreshGrid()
    {
        var layouts = Player.playerDecoDeck?.ToList() ?? [];
        // Null when no homeland is in use; it equals no key, so no layout is marked and the
        // default entry is instead.
        int? used = Player.playerSetting is { IsUsingHomeLandMap: true } setting ? setting.UsingHomelandIndex : null;
        Fill(allItems, template, layouts, (entry, layout, _) => entry.SetData(layout.Value, layout.Key, layout.Key == used));
        buyNewTemplate.Object.Active = layouts.Count < GameDefinitions.Instance.HOMELAND_MAX_OWNCOUNT;
        buyNewTemplate.SetAsBuyNew();
        defaultTempalte.SetAsDefault();
        // The order of these two calls counts: the default is moved last and so ends up behind the
        // offer, even after Fill has added entries.
        buyNewTemplate.Transform.SetAsLastSibling();
        defaultTempalte.Transform.SetAsLastSibling();
        UpdateRedHint();
    }

    public void UpdateRedHint() => IllustrationRedHint.Active = HomelandIllustrationPopup.HasAnyCanCombine();

    public void OnClick_Illustration() => OpenCatalogue();

    public void OnClick_Gacha() => OpenGacha();

    public void OnClick_Info()
    {
        // Set on the popup before it is opened in the next line.
        Screens.GetPopup<InformationDetailPopup>().SetShrinkPivot(new Vector2(0.88f, 0.75f));
        if (Screens.PopupDirectly<InformationDetailPopup>() is { } popup) popup.InitWithComtent(null, TextOf("DetailTitle"), TextOf("DetailIntro"));
    }

    public void EnterEditor(int index)
    {
        // Further clicks are ignored while an entry is still waiting, so the editor isn't opened
        // twice.
        if (entering is not { IsRunning: true }) entering = StartRoutine(EnterWhenSaved(index));
    }

    protected override void OnDisabled()
    {
        // Resets only the state 1 that OnFrame sets and leaves other values alone. Inactive
        // parents are included because the page may be disabled along with its panel.
        if (GetComponentInParent<UIPanelBase>(includeInactive: true) is { tutorailPanelState: 1 } collection) collection.tutorailPanelState = 0;
    }

    protected override void OnFrame()
    {
        // Goes on only if the flag is missing, the tutorial manager exists and it has no current
        // leaf. Until then the check is repeated each frame.
        if (Player.HasFlag(FirstVisitFlag) || TutorialRuntimeManager.instance is not { currentLeaf: null }) return;
        GetComponentInParent<UIPanelBase>()!.tutorailPanelState = 1;
        TutorialRuntimeManager.ShouldCheckTutorial = true;
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    private static IEnumerator EnterWhenSaved(int index)
    {
        while (ChangePlayerNowUseDecoRequestAndResponseHandler.IsPending) yield return null;
        // Looked up after the wait, so that the placements have the numbers from the response. If
        // the index no longer exists, nothing opens.
        if (Player.playerDecoDeck?.GetValueOrDefault(index) is { } layout) BuildHomeLandFacilityPanel.Open(layout);
    }
}
