/*
 * Shows one player's count of one ingredient. Init has to come first, since it stores the player
 * index and the type by which Refresh looks up the count in the running battle.
 */
using Engine;

namespace ZarnGame;

/// <summary>How many of the stage's ingredient a player has gathered in a boss fight.</summary>
[NeedsRect]
public class BattleOwnedIngredientArea : Component
{
    [Part] public Image ingredientImage = null!;
    [Part] public UI_ScrollingNumber ownedNumberText = null!;
    [Part] public Animator anim = null!;
    [NotCopied] private int nowPlayerIndex;
    [NotCopied] private EGuildBossFightIngredientType ingredientType;

    public void Init(EGuildBossFightIngredientType ingredientType, int nowPlayerIndex)
    {
        (this.ingredientType, this.nowPlayerIndex) = (ingredientType, nowPlayerIndex);
        // If no icon is found, the image keeps the sprite it had.
        if (StaticDataGetter.FindIngredientIcon(ingredientType) is { } icon) ingredientImage.Sprite = icon;
        ownedNumberText.SetNumberForce(0);
    }

    public void Refresh()
    {
        // Without a battle, a player or an entry for the ingredient, the comparison with true
        // fails and the old number stays; it isn't set to 0.
        if (ClientBattleControllerBase.Instance?.runtimeModel.getPlayer(nowPlayerIndex)?.ownedIngredients.TryGetValue(ingredientType, out var count) == true) RefreshNumber(count);
    }

    public void RefreshNumber(int count) => ownedNumberText.SetNumber(count);

    /// <summary>Another one has arrived.</summary>
    public void PlayGetAnim() => anim.SetTrigger("Shine");
}
