using Engine;

namespace ZarnGame.Client;

/// <summary>A reward that flies out of the chest and turns over; the rarer it is, the longer it keeps the player waiting.</summary>
[NeedsRect]
public abstract class GetReward_CardStage : Component
{
    [Part] public RewardFace face = null!;
    [Part] public GetReward_SingleFinal_TextAnim AmountText = null!;
    [Part] public GetReward_SingleFinal_TextAnim CardNameText = null!;
    [Part] public GetReward_SingleFinal_TextAnim CardTypeText = null!;
    [Part] public GetReward_SingleFinal_Progress ProgressBarPanel = null!;

    /// <summary>Set once the card has turned over.</summary>
    [NotCopied] private bool isFaceUp;

    public Animator anim => GetComponent<Animator>()!;

    private CardRarityType Rarity => face.cardData?.rarityType ?? CardRarityType.None;

    public void Finish() => Object.Active = false;

    /// <summary>Clip event: the rumble before a rare card turns over.</summary>
    public void Charge() => AudioManager.Instance.PlaySound("RevealCharge");

    /// <summary>Clip event: the card turns over.</summary>
    public void TurnOver()
    {
        if (isFaceUp) return;
        isFaceUp = true;
        GetComponentInParent<GetRewardPanel>()!.sky.Celebrate(Rarity);
    }

    /// <summary>Clip event: the card is in place.</summary>
    public abstract void FadeInFinish();

    /// <summary>Clip event: a card that left is out of sight.</summary>
    public void LeaveFinish() => Finish();

    /// <summary>Clip event: a chosen card has reached the middle.</summary>
    public virtual void SetToMiddleFinish() { }

    protected void FadeIn(SingleFinalRewardData reward, bool captionCurrency = true)
    {
        this.Restart();
        isFaceUp = false;
        face.Show(reward, captionCurrency);
        AmountText.Object.Active = CardNameText.Object.Active = CardTypeText.Object.Active = ProgressBarPanel.Object.Active = false;
        anim.JumpTo(Rarity switch
        {
            CardRarityType.None => "FadeInResourceCard",
            CardRarityType.rare => "FadeInRareCard",
            CardRarityType.epic => "FadeInEpicCard",
            CardRarityType.character => "FadeInCharCard",
            CardRarityType.legendary => "FadeInLegendCard",
            _ => "FadeInNormalCard",
        });
    }

    protected void ShowAmount(bool atOnce = false) => Show(AmountText, Counts.Times(face.Reward.quantity), atOnce);

    protected void ShowNames(bool atOnce = false)
    {
        Show(CardNameText, face.RewardName, atOnce);
        Show(CardTypeText, face.cardData is null ? RevealSupport.TextOf("ResourceType") : Rarity.GetDisplayString(), atOnce);
    }

    protected void ShowProgress()
    {
        if (face.cardData is not null) ProgressBarPanel.Init(face.Reward);
    }

    private static void Show(GetReward_SingleFinal_TextAnim text, string content, bool atOnce)
    {
        if (atOnce) text.InitQuick(content);
        else text.Init(content);
    }
}
