/*
 * Draws one gift of a login calendar: its day, whether it is taken, its highlight and a reward
 * picture made from a template. Both Init overloads lead to InitData, which can run again on the
 * same object, so it sets the marks anew each time but touches the reward picture only when the
 * reward differs from the last. It leaves dueFrame off; LoginRewardPanelBase.Init turns that on
 * for the claimable day after the days are filled.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>One day of a login calendar.</summary>
[NeedsRect]
public class SingleDayObjectInLoginRewardPanel : Component
{
    public const string loginRewardCate = "LoginRewardPanel";
    private const string loginNdayId = "nthDayText";
    private const string loginLastDayId = "lastRewardDayText";

    [Part] public Text dayText = null!;
    [Part] public SceneObject hasReceiveObject = null!;
    [Part] public Transform populateRewardPlace = null!;
    [Part] public List<SceneObject> specialEffectObjects = [];

    /// <summary>Marks the day that can be taken now.</summary>
    [Part] public SceneObject dueFrame = null!;
    public Image? BG;
    [NotCopied] private ShopItemContent_Base? instantiateRewardUI;
    [NotCopied] private string lastInstanceObject = "";
    [NotCopied] private RewardContentExcelEntity? LastRewardData;

    public void Init(MissionChainExcelEntity step, bool hasReceive, bool hasSpecialEffect, bool isLastDay) =>
        InitData(step.RequireProgress, step.RewardID, hasReceive, hasSpecialEffect, isLastDay);

    public void Init(LoginNDayRewardExcelEntity day, bool hasReceive, bool hasSpecialEffect) =>
        InitData(day.progress, day.RewardID, hasReceive, hasSpecialEffect, isLastDay: false);

    /// <summary>The shop sells neither mission points nor cards of which only the rarity is known.</summary>
    private static string TemplateOf(RewardContentExcelEntity reward) => reward.rewardType switch
    {
        RewardType.missionPoint => "ResourceAndItemPrefab",
        RewardType.card => "UnknownCardItemPrefab",
        _ => StaticDataGetter.GetSingleShopItemPrefabName(ShopSlotItemDBEntity.GetShopSlotItemDataByMissionReward(reward)!.rewardType),
    };

    private void InitData(int day, string rewardID, bool hasReceive, bool hasSpecialEffect, bool isLastDay)
    {
        hasReceiveObject.Active = hasReceive;
        dueFrame.Active = false;
        foreach (var effect in specialEffectObjects) effect.Active = hasSpecialEffect && !hasReceive;
        if (hasSpecialEffect && BG != null) BG.Sprite = StaticDataGetter.LoadFamilyLoginGoldenBG();
        dayText.Content = string.Format(Localizer.GetLocalization(loginRewardCate, isLastDay ? loginLastDayId : loginNdayId), day);

        // A reward ID that isn't found, or the reward already drawn, leaves the picture as it is.
        // The day and the marks above are up to date by then.
        if (RewardContentExcelManager.Instance.GetDataByID(rewardID) is not { } reward || reward == LastRewardData) return;
        var template = TemplateOf(reward);
        // Two rewards with the same template share the instance, which then only gets new data
        // below. Another template needs another instance in the same place.
        if (template != lastInstanceObject) instantiateRewardUI = ShopItemContent_Base.Replace(instantiateRewardUI, template, populateRewardPlace);
        lastInstanceObject = template;
        // Stored before the null test, so a template that gave no instance isn't tried again for
        // the same reward.
        LastRewardData = reward;
        if (instantiateRewardUI == null) return;
        instantiateRewardUI.InitAsReward(reward);
        instantiateRewardUI.SetBGandTextUI();
    }
}
