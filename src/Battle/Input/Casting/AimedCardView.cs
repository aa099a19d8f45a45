using Engine;

namespace ZarnGame.Battle;

/// <summary>The left part of the bar that replaces the hand during a cast: the card, its name, and what to do next.</summary>
[NeedsRect]
public class AimedCardView : Component
{
    [Part] public CardInfoDisplay face = null!;
    [Part] public Text nameText = null!;
    [Part] public Text promptText = null!;

    public void Show(AbstractZarnCardBase card, PlayerBase player, string prompt)
    {
        face.Object.Active = true;
        face.SetUpDisplay(NextGenerationBattleCard.InfoOf(card, player)).Forget();
        nameText.Content = card.cardBaseExcel?.cardName ?? "";
        promptText.Content = prompt;
    }
}
