/*
 * Switches one popup between three looks: a decoration made from pieces, a medal, or a row of
 * cells. Each SetAs method first calls ClearData to hide what an earlier call left, then activates
 * its own part. Animations cannot be triggered while the popup is still opening, so the
 * decoration's waits for OnShowAnimationOverGai and the medal's is held by a flag that OnFrame
 * checks. Closing runs AfterConfirm once.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Announces a decoration, a medal, or a short list of rewards.</summary>
public class SingleRewardPopupV2 : UIPopupBase
{
    [Part] public Text txtTitle = null!;
    [Part] public Transform grid = null!;
    [Part] public MissionRewardItem template = null!;
    [Part] public Text txtNum = null!;
    [Part] private SceneObject homeLandOB = null!;
    [Part] private Image ImgHomelandDeco = null!;
    [Part] private GachaRewardItem_DecoPiece decoPiece = null!;
    [Part] private Animator combine_animation_controller = null!;
    [Part] private SceneObject medalOB = null!;
    [Part] private Image medal_full = null!;
    [Part] private Image medal_gray = null!;
    [Part] private Animator medal_Anim = null!;

    /// <summary>Runs when the popup has closed, whichever way.</summary>
    [NotCopied] public Action? AfterConfirm;
    [NotCopied] private readonly List<MissionRewardItem> allItems = [];
    [NotCopied] private bool medalAnimNeedShow;

    /// <summary>Shows the pieces, which turn into the decoration once the popup is open.</summary>
    public void SetAsHomeland(string decoID, int combineNum)
    {
        // Must come first, because ClearData hides the decoration and writes the general title,
        // which is replaced below.
        ClearData();
        homeLandOB.Active = true;
        txtNum.Content = Counts.Times(combineNum);
        txtTitle.Content = Localizer.GetLocalization("UIHomeland", "Reward");
        if (HomeLandFacilityExcelManager.Instance.GetDataByID(decoID) is not { } deco) return;
        AsyncDataGetter.Load_Homeland_Facility_IconWithAsync(deco.UIImage, RewardWidgets.Into(ImgHomelandDeco));
        decoPiece.Init_DecoPiece(deco, -1, showMarks: false);
        decoPiece.ShowBody();
    }

    public void SetAsMedal(RewardContentExcelEntity? reward)
    {
        // A missing reward returns before ClearData, so the popup keeps its present content.
        if (reward is null) return;
        ClearData();
        if (MedalExcelManager.Instance.GetDataByID(reward.stringParam) is not { } medal) return;
        medalOB.Active = true;
        // Only a request: OnFrame fires the trigger when the animator is ready.
        medalAnimNeedShow = true;
        MedalIcon.ShowPicture(medal_full, medal);
        MedalIcon.ShowPicture(medal_gray, medal);
    }

    public void SetAsGeneral(IReadOnlyList<RewardContentExcelEntity> rewards)
    {
        ClearData();
        while (allItems.Count < rewards.Count) allItems.Add(SceneObject.Instantiate(template.Object, grid).GetComponent<MissionRewardItem>()!);
        // Runs over all cells, not just the rewards: past the end ElementAtOrDefault gives null,
        // and SetData(null) hides the cell. Cells are kept for later calls and never destroyed
        // here.
        for (var i = 0; i < allItems.Count; i++) allItems[i].SetData(rewards.ElementAtOrDefault(i));
        // Shrinks the row as it grows, with a cap of 2. Two rewards give 2.2, capped to 2; three
        // give about 1.47; five give 0.88. Max keeps an empty list from dividing by zero.
        grid.LocalScale = new(Math.Min(2, 4.4f / Math.Max(1, rewards.Count)));
    }

    public void Onclick_Out() => Screens.ClosePopupDirectly<SingleRewardPopupV2>();

    public override void OnShowAnimationOverGai()
    {
        base.OnShowAnimationOverGai();
        if (homeLandOB.Active) combine_animation_controller.SetTrigger("Play");
    }

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        if (homeLandOB.ActiveInHierarchy) combine_animation_controller.SetTrigger("Reset");
        var callback = AfterConfirm;
        // Cleared before the call, so the callback runs once and may set a new AfterConfirm
        // without losing it.
        AfterConfirm = null;
        callback?.Invoke();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The flag stays set until the animator is active and enabled, then is dropped so that the
        // trigger fires once per SetAsMedal.
        if (!medalAnimNeedShow || !medal_Anim.IsActiveAndEnabled) return;
        medalAnimNeedShow = false;
        medal_Anim.SetTrigger("FadeIn");
    }

    private void ClearData()
    {
        foreach (var item in allItems) item.Object.Active = false;
        homeLandOB.Active = false;
        medalOB.Active = false;
        medalAnimNeedShow = false;
        txtTitle.Content = Localizer.GetLocalization("UIRewardPopup", "Reward");
    }
}
