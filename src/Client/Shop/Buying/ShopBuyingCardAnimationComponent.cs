/*
 * Plays the effect of a bought card and reports its end. InitImageMaterial restores colour and
 * ratio, TriggerGettingCardEffect starts the animation, and BuyingCardsBehavior calls FinishBuying
 * when the last state is entered.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lets a bought card jump, and leaves it grey.</summary>
public class ShopBuyingCardAnimationComponent : Component
{
    /// <summary>The share of the offered cards that is still shown.</summary>
    public float cardNumRatio = 1;

    /// <summary>
    /// Runs at the end of each purchase animation until SetCallback replaces it; null means nobody
    /// is told.
    /// </summary>
    [NotCopied] private Action? OnFinishBuyingCallback;

    private Animator anim => GetComponent<Animator>()!;

    public void SetCallback(Action? callback) => OnFinishBuyingCallback = callback;

    public void InitImageMaterial()
    {
        SetGray(false);
        cardNumRatio = 1;
        if (IsActiveAndEnabled) anim.SetTrigger("Reset");
    }

    public void TriggerGettingCardEffect(CardRarityType rarity)
    {
        // Normal, rare and epic cards share one animation, character and legendary cards the
        // other. Any other rarity starts none.
        if (rarity is CardRarityType.normal or CardRarityType.rare or CardRarityType.epic) anim.SetTrigger("GetCard");
        else if (rarity is CardRarityType.character or CardRarityType.legendary) anim.SetTrigger("GetCharCard");
    }

    public void FinishBuying()
    {
        SetGray(true);
        cardNumRatio = 0;
        OnFinishBuyingCallback?.Invoke();
    }

    private void SetGray(bool isGray)
    {
        Object.GetComponentsInChildren<GeneralCard>().ForEach(card => card.SetGray(isGray));
        Object.GetComponentsInChildren<GeneralCharCard>().ForEach(card => card.SetGray(isGray));
    }
}
