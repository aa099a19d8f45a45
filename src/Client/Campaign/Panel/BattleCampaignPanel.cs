/*
 * Lists the open campaigns and slides between two detail panels when the choice changes.
 * OnClick_SubMission fills prepareSubPanel and starts the slide; OnAnimationOverCallBack then
 * gives the campaign to showingSubPanel and hides the other. The shared rememberClickIndex is a
 * position in the filtered list, and isAnimRunning marks a slide in progress. ShowSuccessAnim
 * leaves its follow-up in act_showOverEff for OnShowSuccessAnimationCallbacl to run.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The listed campaigns, with the chosen one's story, quests and reward beside them.</summary>
public class BattleCampaignPanel : UIPopupBase
{
    [Part] public SingleBattleCampaignObject singleCamapignTempalte = null!;

    /// <summary>Lies behind <see cref="prepareSubPanel"/>, which slides in over it and then hands its campaign on.</summary>
    [Part] public SingleBattleCampaignSubPanelObject showingSubPanel = null!;

    [Part] public SingleBattleCampaignSubPanelObject prepareSubPanel = null!;
    [Part] public SceneObject successEffect = null!;
    [Part] private SceneObject emptyNote = null!;
    [NotCopied] public readonly List<SingleBattleCampaignObject> campaigns = [];
    [NotCopied] public string selectedCampaignID = "";
    [NotCopied] public int rememberClickIndex;
    [NotCopied] private bool isAnimRunning;
    [NotCopied] private Action? act_showOverEff;

    private static List<CampaignExcelEntity> Listed => CampaignExcelManager.Instance.GetList().FindAll(static campaign => campaign.isOpening);

    public void Init()
    {
        var listed = Listed;
        // Keeps the last choice inside a list that may have shrunk: index 5 with 3 campaigns
        // becomes 2. The inner Max gives an empty list the upper bound 0, because Clamp throws
        // when the maximum is below the minimum.
        rememberClickIndex = Math.Clamp(rememberClickIndex, 0, Math.Max(0, listed.Count - 1));
        showingSubPanel.Object.Active = listed.Count > 0;
        emptyNote.Active = listed.Count == 0;
        prepareSubPanel.Object.Active = successEffect.Active = isAnimRunning = false;
        act_showOverEff = null;
        RefreshContent();
        if (listed.Count > 0) showingSubPanel.ShowRightPanel(listed[rememberClickIndex]);
        selectedCampaignID = listed.ElementAtOrDefault(rememberClickIndex)?.id ?? "";
        ConnectionController.Instance.UpdatePlayerStat();
    }

    public void RefreshContent() =>
        campaigns.Fill(singleCamapignTempalte, [.. Listed.Index()], (item, entry) => item.SetData(entry.Item, entry.Index, this));

    public void OnClick_SubMission(CampaignExcelEntity campaign, int index)
    {
        if (index == rememberClickIndex) return;
        // A press during a slide doesn't trigger it again. It just refills prepareSubPanel, and
        // the running slide hands on the latest campaign.
        if (!isAnimRunning) Animator!.SetTrigger("ClickLeft");
        isAnimRunning = true;
        rememberClickIndex = index;
        ShowRightPanel(campaign);
    }

    public void ShowRightPanel(CampaignExcelEntity campaign)
    {
        selectedCampaignID = campaign.id;
        // Comes after the new index is set, because the list items compare themselves with
        // rememberClickIndex to show the chosen mark.
        RefreshContent();
        prepareSubPanel.Object.Active = true;
        prepareSubPanel.ShowRightPanel(campaign);
    }

    public void OnAnimationOverCallBack()
    {
        if (prepareSubPanel.usingCampaign is { } campaign) showingSubPanel.ShowRightPanel(campaign);
        prepareSubPanel.Object.Active = isAnimRunning = false;
    }

    public void Onclick_Close() => Screens.ClosePopupDirectly<BattleCampaignPanel>();

    /// <summary>Celebrates the chosen campaign if it is cleared, and then moves on to the first that isn't.</summary>
    public void ShowSuccessAnim()
    {
        if (!Player.hasCompleteCampaign(selectedCampaignID)) return;
        successEffect.Transform.Position = campaigns[rememberClickIndex].checkMark.Transform.Position;
        successEffect.Active = true;
        Animator!.SetTrigger("ShowSuccess");
        // FindIndex gives -1 when all listed campaigns are cleared; the follow-up then refreshes
        // the panel and keeps the choice.
        var next = Listed.FindIndex(static campaign => !Player.hasCompleteCampaign(campaign.id));
        act_showOverEff = () =>
        {
            // Init clears isAnimRunning, so the press simulated next can start a new slide.
            Init();
            if (next >= 0) OnClick_SubMission(Listed[next], next);
        };
    }

    public void OnShowSuccessAnimationCallbacl()
    {
        var then = act_showOverEff;
        successEffect.Active = false;
        act_showOverEff = null;
        // If a slide is under way, the follow-up is dropped and the choice that started the slide
        // stands.
        if (!isAnimRunning) then?.Invoke();
    }
}
