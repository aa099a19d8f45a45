using Engine;

namespace ZarnGame;

/// <summary>Announces a decoration, a medal, or a short list of rewards.</summary>
public class SingleRewardPopupV2 : UIPopupBase
{
    [Part] public Text txtTitle = null!;
    [Part] public Transform grid = null!;
    [Part] public MissionRewardItem template = null!;

    /// <summary>Runs when the popup has closed, whichever way.</summary>
    [NotCopied] public Action? AfterConfirm;
    [NotCopied] private readonly List<MissionRewardItem> allItems = [];

    public void SetAsHomeland(string decoID, int combineNum) =>
        SetAsGeneral([new() { rewardType = RewardType.Decoration, stringParam = decoID, rewardQuantity = combineNum }]);

    public void SetAsMedal(RewardContentExcelEntity? medal)
    {
        if (medal is not null) SetAsGeneral([medal]);
    }

    public void SetAsGeneral(IReadOnlyList<RewardContentExcelEntity> rewards)
    {
        txtTitle.Content = Localizer.GetLocalization("UIRewardPopup", "Reward");
        while (allItems.Count < rewards.Count) allItems.Add(SceneObject.Instantiate(template.Object, grid).GetComponent<MissionRewardItem>()!);
        for (var i = 0; i < allItems.Count; i++) allItems[i].SetData(rewards.ElementAtOrDefault(i));
        grid.LocalScale = new(Math.Min(2, 4.4f / Math.Max(1, rewards.Count)));
    }

    public void Onclick_Out() => OverlapUIManager.Instance.ClosePopupDirectly<SingleRewardPopupV2>();

    public override void OnHideAnimationOverGai()
    {
        base.OnHideAnimationOverGai();
        var callback = AfterConfirm;
        AfterConfirm = null;
        callback?.Invoke();
    }
}
