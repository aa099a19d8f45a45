namespace ZarnGame.Client;

/// <summary>The first battle of tutorial type 2, which teaches only the dice.</summary>
public class ClientTutorialFakeBattleController_NewQuib_Battle_1 : ClientTutorialFakeBattleController
{
    protected override int OpponentLife => 4300;
    protected override (int[] Opponent, int[] Own) DicePresets => ([6, 3, 1], [4, 1]);
}
