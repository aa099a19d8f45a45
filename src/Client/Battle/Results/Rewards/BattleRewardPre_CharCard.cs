using Engine;

namespace ZarnGame;

/// <summary>Pieces of a hero card won in a battle.</summary>
public class BattleRewardPre_CharCard : BattleRewardItem
{
    [Part] public Text numText = null!;
    [Part] public GeneralCharCard generalCharCard = null!;

    public void SetData(SingleFinalRewardData reward, bool isEvent)
    {
        numText.Content = $"{reward.quantity}";
        var owned = ClientDataController.Instance.fromServerData.playerData.playerCard?.GetValueOrDefault(reward.intParam);
        generalCharCard.InitBasicImage(reward.intParam, showActiveCard: owned?.ThisIsCharCardAndNotActiveYet() == false);
        ShowMarks(isEvent, reward.fromBuffID);
    }
}
