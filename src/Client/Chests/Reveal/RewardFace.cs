using Engine;

namespace ZarnGame.Client;

/// <summary>One reward as a card of 240 x 336: a playing card, a hero, or a currency.</summary>
[NeedsRect]
public class RewardFace : Component
{
    private const float CaptionRoom = 36;

    [Part] public SceneObject resourceCard = null!;
    [Part] public RectTransform resourcePicture = null!;
    [Part] public Image resourceIcon = null!;
    [Part] public Text resourceName = null!;
    [Part] public GeneralCard generalCard = null!;
    [Part] public GeneralCharCard generalCharCard = null!;
    [Part] public SceneObject newCardTag = null!;

    [field: NotCopied]
    public SingleFinalRewardData Reward { get; private set; } = new();

    /// <summary><c>null</c> for a currency.</summary>
    public BaseCardExcelEntity? cardData => Reward.rewardType == FinalRewardType.SpecificCard
        ? BaseCardExcelManager.Instance.GetDataByID(Reward.intParam)
        : null;

    public bool IsCharacter => cardData?.cardType == ECardType.Character;

    /// <summary>The reward is the player's first piece of a card, or it activates a hero.</summary>
    public bool IsNewCard => newCardTag.Active;

    public string RewardName => cardData?.cardName ?? RevealSupport.TextOf($"Resource{Reward.rewardType}");

    /// <param name="captionCurrency">False where the name is written beside the face. A playing card always bears its name.</param>
    public void Show(SingleFinalRewardData reward, bool captionCurrency = true)
    {
        Reward = reward;
        var card = cardData;
        resourceCard.Active = card is null;
        generalCard.Object.Active = card is not null && !IsCharacter;
        generalCharCard.Object.Active = IsCharacter;
        if (card is null)
        {
            resourceIcon.Sprite = RewardWidgets.IconOf(reward.rewardType);
            resourceName.Content = RewardName;
            newCardTag.Active = false;
            resourceName.Object.Active = captionCurrency;
            resourcePicture.AnchoredPosition = new(0, captionCurrency ? CaptionRoom : 0);
            return;
        }

        var record = RevealSupport.RecordOf(card.id);
        if (IsCharacter)
        {
            var isActive = !record.ThisIsCharCardAndNotActiveYet();
            newCardTag.Active = !isActive && !record.ThisIsCharCardAndNotActiveYet(reward.quantity);
            generalCharCard.InitBasicImage(card, isActive);
            generalCharCard.InitDecoration(card.id, record.CardLevel, showName: true, showLevel: isActive);
            return;
        }
        newCardTag.Active = Player.playerCard?.ContainsKey(card.id) != true;
        generalCard.InitBasicImage(card);
        generalCard.InitDecoration(card.id, record.CardLevel, showCardFuncTypeIcon: false, showName: true, showLevel: true, showCost: true);
    }

    /// <summary>Redraws a hero as owned.</summary>
    public void ShowActivated() => generalCharCard.InitBasicImage(Reward.intParam, showActiveCard: true);
}
