using System.Collections;

namespace ZarnGame.Battle;

/// <summary>The battle goes on while the mana that the card brought is counted.</summary>
public class SellCardDAHandler : ClientDAHandlerBase<SellCardDA>
{
    protected override IEnumerator ExecuteDAInternal(SellCardDA action, ClientBattleControllerBase controller)
    {
        yield return null;
        controller.RefreshInputs(EUIType.Hand);
        DisplayerHandler.Instance.SetEffect(TriggerEvent.CardDeck_DeleteCard);
        ExecuteAllSubDA(null);
        FinishHandler(action);
    }
}
