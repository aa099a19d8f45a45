/*
 * Shows a drawn card in the reveal, with particles that match its rarity and an extra transition
 * for a new character. Init has to come before PlayGetReward or SkipGetReward, because the
 * entrance and the transition are both chosen from the card it loads.
 */
using Engine;

namespace ZarnGame.Client;

public class GachaRewardItem_Card : GachaRewardItem_Base
{
    [Part] private GetReward_FinalSingle_Pre cardView = null!;

    /// <summary>
    /// Without card data this is false, so the item gets the normal entrance.
    /// </summary>
    protected override bool IsHigh => cardView.face.cardData?.rarityType is CardRarityType.character_night or CardRarityType.legendary_night;

    public override void Init(SingleFinalRewardData reward)
    {
        cardView.Init(reward);
        var particles = cardView.face.cardData?.rarityType switch
        {
            CardRarityType.normal_night => "Partical_N",
            CardRarityType.rare_night => "Partical_Rare",
            CardRarityType.epic_night => "Partical_Epic",
            CardRarityType.character_night => "Partical_SR",
            CardRarityType.legendary_night => "Partical_SSR",
            _ => null,
        };
        // A rarity not listed above gets no particles.
        if (particles is not null) AddParticles(particles);
    }

    public override void PlayGetReward()
    {
        base.PlayGetReward();
        ActivateNewHero();
    }

    public override void SkipGetReward()
    {
        base.SkipGetReward();
        ActivateNewHero();
    }

    /// <summary>
    /// Called from both ways of showing the item, so a skipped reveal still plays the transition of
    /// a new character.
    /// </summary>
    private void ActivateNewHero()
    {
        if (cardView.face is { IsCharacter: true, IsNewCard: true }) cardView.anim.SetTrigger("Transition");
    }
}
