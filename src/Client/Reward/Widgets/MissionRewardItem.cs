using Engine;

namespace ZarnGame.Client;

/// <summary>A cell in a row of rewards: an icon with a count, or the reward's own widget.</summary>
[NeedsRect]
public class MissionRewardItem : Component
{
    [Part] public Image icon = null!;
    [Part] public Text numText = null!;
    [Part] public Transform populateContentObjectPlace = null!;
    [NotCopied] public RewardType rewardType;

    /// <summary>Formats the count for <see cref="SetQuantityText"/>.</summary>
    [NotCopied] public Func<int, string>? textDelegate;
    [NotCopied] private Reward_UI_Base? instantiateRewardUI;

    /// <param name="cardRarityType">Unless it is <c>None</c>, the rarity's icon is shown instead of the reward type's.</param>
    public void Set(RewardType rewardType, int num, CardRarityType cardRarityType = CardRarityType.None) =>
        SetIcon(StaticDataGetter.LoadRewardIconSmall, rewardType, num, cardRarityType);

    /// <inheritdoc cref="Set"/>
    public void SetWithBig(RewardType rewardType, int num, CardRarityType cardRarityType = CardRarityType.None) =>
        SetIcon(StaticDataGetter.LoadRewardIconBig, rewardType, num, cardRarityType);

    /// <param name="content"><c>null</c> hides the cell.</param>
    public void SetData(RewardContentExcelEntity? content)
    {
        Object.Active = content is not null;
        if (content is null) return;
        rewardType = content.rewardType;
        Replace(RewardWidgets.Create(content, populateContentObjectPlace));
    }

    public void SetData(SingleFinalRewardData reward)
    {
        Object.Active = true;
        Replace(RewardWidgets.Create(reward, populateContentObjectPlace));
    }

    /// <summary>Lists of missions and events use the same widgets as the mail does.</summary>
    public void SetWithGeneral(RewardContentExcelEntity content) => SetData(content);

    public void SetQuantityText(RewardContentExcelEntity content) =>
        numText.Content = textDelegate?.Invoke(content.rewardQuantity) ?? Counts.Times(content.rewardQuantity);

    private void SetIcon(Func<string, Sprite> load, RewardType type, int num, CardRarityType rarity)
    {
        Replace(null);
        rewardType = type;
        icon.Sprite = load(rarity != CardRarityType.None ? $"{rarity}" : $"{type}");
        numText.Content = Counts.Times(num);
        icon.Enabled = numText.Object.Active = true;
    }

    private void Replace(Reward_UI_Base? widget)
    {
        if (instantiateRewardUI != null) Destroy(instantiateRewardUI.Object);
        instantiateRewardUI = widget;
        icon.Enabled = numText.Object.Active = false;
    }
}
