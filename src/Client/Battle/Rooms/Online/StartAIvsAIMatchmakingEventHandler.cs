/*
 * Stores the room id on the player's record and calls MakeServantEqualToMaster before the bridge
 * receives the event; an event without a battle setting is dropped before anything changes.
 */
namespace ZarnGame.Client;

/// <summary>A tester's battle between two computer players is ready.</summary>
public sealed class StartAIvsAIMatchmakingEventHandler : TemplateEventHandler<StartAIvsAIMatchmakingEvent>
{
    protected override void Handle(StartAIvsAIMatchmakingEvent incomeEvent)
    {
        if (incomeEvent.battleSetting is not { } setting) return;
        BattleFlow.Instance.Enter();
        Player.playerDBEntity!.RoomID = setting.roomId;
        MPClientWrapperBase.Instance.MakeServantEqualToMaster();
        BattleBridgeController.Instance.OnRecieve_StartAIvsAIMatchmakingEvent(incomeEvent);
    }
}
