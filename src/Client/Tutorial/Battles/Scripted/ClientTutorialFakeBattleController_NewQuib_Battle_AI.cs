/*
 * Presents an ordinary local AI battle as a tutorial battle. It has no forced steps or preset
 * throws, and SpecificInstance is null during it.
 */
namespace ZarnGame.Client;

/// <summary>The free battle that follows the scripted ones.</summary>
public class ClientTutorialFakeBattleController_NewQuib_Battle_AI : ClientLocalAIBattleController
{
    public override bool IS_TUTORIAL_BATTLE => true;

    public override EBattleConnectionType GetConnectionType() => EBattleConnectionType.Tutorial;

    public override EBattleConnectionType GetMapConnectionType() => EBattleConnectionType.Tutorial;
}
