/*
 * Fills the page in two steps. Init empties it and starts the heading, and once the heading's clip
 * reports its end, PopulateAllSlots creates a card for each entry, sets up the ad panel and calls
 * FinishShowing. The cards are kept in a list so that OnEnabled can recount their pieces.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>The last page of a reveal: all that the chest gives, with the player's choices.</summary>
[NeedsRect]
public class GetReward_TotalFinalPanel : Component
{
    [Part] public RectTransform populateAllSlotsPlace = null!;
    [Part] public GetReward_FinalSingle_Pre finalSingePre = null!;
    [Part] public GetReward_SingleFinal_TextAnim fadeInText = null!;
    [Part] public GetReward_TotalFinalPanel_AdPanel adPanel = null!;
    [NotCopied] public Action? FinishShowing;
    [NotCopied] private readonly List<GetReward_FinalSingle_Pre> cards = [];

    public void Init(ChestEssentialRewardData reward, PlayerSeleteOrChangeForChest playerChoice)
    {
        Object.Active = true;
        adPanel.Object.Active = false;
        populateAllSlotsPlace.RemoveAllChilds();
        // Emptied together with the children, or OnEnabled would go on recounting cards of the
        // earlier reveal.
        cards.Clear();
        fadeInText.callBack = () => PopulateAllSlots(reward, playerChoice);
        fadeInText.Init(RevealSupport.TextOf("UGotText"));
    }

    /// <summary>The page comes back from a bonus throw, which may have won more of the same cards.</summary>
    protected override void OnEnabled()
    {
        // Each card adds its reward to the pieces now on record: with 12 on record and a reward of
        // 5, the bar counts 17.
        foreach (var card in cards) card.ShowPieces();
    }

    private void PopulateAllSlots(ChestEssentialRewardData reward, PlayerSeleteOrChangeForChest playerChoice)
    {
        foreach (var entry in reward.chestRewardDBTable!.Values)
        {
            var card = SceneObject.Instantiate(finalSingePre.Object, populateAllSlotsPlace).GetComponent<GetReward_FinalSingle_Pre>()!;
            card.Object.Active = true;
            // When GetFromEntry returns null, the card falls back to the entry's default reward.
            card.Init(FinalRewardFunction.GetFromEntry(entry, playerChoice) ?? entry.RewardAt());
            cards.Add(card);
        }
        RevealSupport.Arrange(populateAllSlotsPlace, cards);
        adPanel.Init(reward.chestBaseData!);
        FinishShowing?.Invoke();
    }
}
