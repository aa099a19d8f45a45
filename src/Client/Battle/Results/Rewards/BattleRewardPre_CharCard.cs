/*
 * Shows a card reward with its count and name, in the hero view for character cards and in the
 * general view for others.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Pieces of a card won in a battle: a hero's, or in a campaign also a battle card's.</summary>
public class BattleRewardPre_CharCard : BattleRewardItem
{
    [Part] public Text numText = null!;
    [Part] public Text nameText = null!;
    [Part] public GeneralCharCard generalCharCard = null!;
    [Part] public GeneralCard generalCard = null!;

    public void SetData(SingleFinalRewardData reward, bool isEvent)
    {
        numText.Content = Counts.Times(reward.quantity);
        // The reward's intParam is the card's ID. An unknown ID gives an empty name and takes the
        // branch for other cards.
        var card = BaseCardExcelManager.Instance.GetDataByID(reward.intParam);
        nameText.Content = card?.cardName ?? "";
        var isHero = card?.cardType == ECardType.Character;
        generalCharCard.Object.Active = isHero;
        generalCard.Object.Active = !isHero;
        if (isHero)
        {
            var owned = Player.playerCard?.GetValueOrDefault(reward.intParam);
            // Shown as active only if the player has the card and it is already activated: without
            // the card the comparison is null == false, which is false.
            generalCharCard.InitBasicImage(reward.intParam, showActiveCard: owned?.ThisIsCharCardAndNotActiveYet() == false);
        }
        else
        {
            generalCard.InitBasicImage(reward.intParam);
            generalCard.InitDecoration(reward.intParam, 1, showCardFuncTypeIcon: false, showName: false, showLevel: false, showCost: false);
        }
        ShowMarks(isEvent, reward.fromBuffID);
    }
}
