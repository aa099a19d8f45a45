using Engine;

namespace ZarnGame.Client;

/// <summary>A reward as a small card with its amount, and the piece bar as it will stand. A click explains it.</summary>
[NeedsRect]
public class GetReward_FinalSingle_Pre : Component, IClickHandler
{
    [Part] public RewardFace face = null!;
    [Part] public Text amountText = null!;
    [Part] public GetReward_ProgressBar_Base progressBar = null!;
    [Part] public SceneObject legendCardEffect = null!;

    /// <summary>Replaces the explanation.</summary>
    [NotCopied] public Action? OnClick;

    public Animator anim => GetComponent<Animator>()!;

    public void Init(SingleChestEssentialReward singleCard) => Init(singleCard.RewardAt());

    public void Init(SingleFinalRewardData reward)
    {
        face.Show(reward);
        amountText.Content = Counts.Times(reward.quantity);
        legendCardEffect.Active = face.cardData?.rarityType is CardRarityType.legendary or CardRarityType.legendary_night;
        progressBar.Object.Active = face.cardData is not null;
        ShowPieces();
        if (face.IsCharacter && face.IsNewCard && IsActiveAndEnabled) anim.SetTrigger("Transition");
    }

    /// <summary>Clip event: the hero that this reward activates takes on its colours.</summary>
    public void ShowActivated() => face.ShowActivated();

    public void OnPointerClick(PointerEvent e)
    {
        if (OnClick is not null) OnClick();
        else if (face.cardData is { } card) CardInfoPopups.Open(card.id, face.IsCharacter ? CardDeckPanelState.ChooseChar : CardDeckPanelState.EditDeck);
        else ExplainCurrency();
    }

    /// <summary>Counts the player's pieces again. Only for a reward that isn't applied yet, or it would count twice.</summary>
    public void ShowPieces()
    {
        if (face.cardData is null) return;
        progressBar.InitText(face.Reward);
        progressBar.ShowResult();
    }

    private void ExplainCurrency()
    {
        var textId = face.Reward.rewardType switch
        {
            FinalRewardType.Diamond => "DiamondDesc",
            FinalRewardType.Soul => "SoulDesc",
            FinalRewardType.MissionPoint => "missionPointDesc",
            _ => "CashDesc",
        };
        var screens = Screens;
        screens.GetPanel<DescriptionPopup>(EUIPanelType.Bar)
            .Init(face.Object.Rect, Localizer.GetLocalization("UIResourceBar", textId), EShowDirection.Vertical);
        screens.ShowBar<DescriptionPopup>();
    }
}
