/*
 * Shows the player's own code with its reward track on one tab and the entry of a friend's code on
 * the other. OnShow fills both and opens the share tab. Afterwards the handlers of requests and
 * events find the panel through Shown and call UpdateProgressBar or UpdateEnteringCodePart, which
 * read everything anew from the player's data. That data must therefore be changed before they are
 * called.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The player's own code with the rewards for those who enter it, and the entry of a friend's code.</summary>
public class InvitationCodePanel : UIPanelBase
{
    private const int ShareTab = 0;

    [Part] private List<Tab> tabs = [];
    [Part] private List<SceneObject> tabRoots = [];
    [Part] private Text ownCodeText = null!;
    [Part] private ProgressBarInInvitationPanel progressBar = null!;
    [Part] private NowProgressPanelInInvitationPanel progressMarker = null!;
    [Part] private SingleItemInInvitationPanel itemPre = null!;
    [Part] private InputField codeInput = null!;
    [Part] private SceneObject enteringPart = null!;
    [Part] private SceneObject finishedPart = null!;
    [Part] private Image rewardChestImage = null!;

    [NotCopied] public readonly List<SingleItemInInvitationPanel> items = [];

    /// <summary>The panel if it is on the screen.</summary>
    public static InvitationCodePanel? Shown => Screens.currentPanel as InvitationCodePanel;

    public override void OnShow()
    {
        ownCodeText.Content = Player.playerDBEntity!.invitationCode;
        codeInput.Limit = InputInvitationCodeGOP.CodeLength;
        codeInput.TakeFromPasted = UrlBuildAndParse.InvitationCodeIn;
        // Without a matching chest row the image keeps the sprite it has.
        if (ChestMainExcelManager.Instance.GetDataByID(GameDefinitions.Instance.INVITAION_REWARD_CHESTTYPE) is { } chest)
            rewardChestImage.Sprite = StaticDataGetter.LoadUIChestSprite(chest.closeImageName);
        UpdateEnteringCodePart();
        UpdateProgressBar();
        OnClick_Tab(ShareTab);
    }

    public override void OnPress_SmartphonePrev() => OnClick_Return();

    public void OnClick_Return() => Screens.ShowPanel<MainPanel>();

    public void OnClick_Tab(int index)
    {
        tutorailPanelState = index;
        tabs.Open(index);
        // The roots are matched to the tabs by position, so both lists must have the same order.
        foreach (var (place, root) in tabRoots.Index()) root.Active = place == index;
    }

    public void OnClick_Copy() => InvitationFeature.CopyOwnCode();

    public void OnCodeEditEnded()
    {
        if (codeInput.EndedBy == EditEnd.Enter) OnClick_Send();
    }

    public void OnClick_Send()
    {
        ConnectionController.Instance.SendInputInvitationRequest(codeInput.Value.ToUpperInvariant());
        // The field is emptied at once, without waiting for the answer.
        codeInput.Value = "";
    }

    /// <summary>
    /// The inner assignment shows the finished part if a code has been used, and the entering part
    /// gets the opposite, so exactly one of the two is active.
    /// </summary>
    public void UpdateEnteringCodePart() => enteringPart.Active = !(finishedPart.Active = Player.playerDBEntity!.hasUsedInvitation);

    /// <summary>The steps stand at equal distances, so the bar fills each stretch by that step's own count.</summary>
    public void UpdateProgressBar()
    {
        var tiers = MissionChainExcelManager.Instance.GetListOfEntityByType(EMissionChainType.InvitationCode) ?? [];
        // A player without this chain counts as having no progress and the first step ahead.
        var chain = Player.missionChain?.GetValueOrDefault(EMissionChainType.InvitationCode);
        var (progress, next, width) = (chain?.NowProgress ?? 0, chain?.NextReceiveProgressIndex ?? 0, progressBar.Object.Rect.Width);
        items.Fill(itemPre, [.. tiers.Index()], (item, tier) =>
        {
            // The index is raised by one so that the bar's left end stays free for zero and the
            // last step stands at its right end.
            item.Object.Rect.AnchoredPosition = new(width * (tier.Index + 1) / tiers.Count, 0);
            // Steps before the next one have been received. Only the next can be claimed, even if
            // the progress already covers later ones.
            item.Init(tier.Item, received: tier.Index < next, big: tier.Index == next, claimable: tier.Index == next && InvitationFeature.CanClaim);
        });

        var (filled, before) = (0f, 0);
        foreach (var tier in tiers)
        {
            // A reached step adds 1, the one under way its share, and later ones 0 through the
            // outer Max. With steps at 1, 3 and 5 and a progress of 2 that is 1 + (2 - 1) / (3 -
            // 1) + 0 = 1.5. The inner Max prevents a division by zero when two steps require the
            // same count.
            filled += progress >= tier.RequireProgress ? 1 : Math.Max(0, (float)(progress - before) / Math.Max(1, tier.RequireProgress - before));
            before = tier.RequireProgress;
        }
        // With no steps, a full value of 0 would equal the base value, which the bar shows as
        // full; at least 1 leaves it empty.
        progressBar.UpdateBar(filled, Math.Max(1f, tiers.Count), 0f);
        // The same scale as the steps: on a bar 300 wide with three steps, 1.5 puts the marker at
        // 150, midway between the first at 100 and the second at 200.
        progressMarker.UpdatePlace(width * filled / Math.Max(1, tiers.Count), progress);
        // The steps are created after it, and their dots would hide its number.
        progressMarker.Object.Transform.SetAsLastSibling();
        tabs[ShareTab].redHint!.Active = InvitationFeature.CanClaim;
    }
}
