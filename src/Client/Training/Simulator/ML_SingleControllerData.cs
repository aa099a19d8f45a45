/*
 * Shows the id, state, turn, players and winner of one battle, and writes its logs when asked.
 * SetData keeps the battle and refreshes each text, while OnClick_ShowDA and Describe read the
 * kept controller, so SetData has to run before them.
 */
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>The row of one battle on the simulator's screen.</summary>
public sealed class ML_SingleControllerData : Component
{
    public SKColor colorNotEnd = SKColors.White;
    public SKColor colorEnd = new(0xB4, 0xEE, 0x93);

    [Part] private Graphic imgBG = null!;
    [Part] private Text txtId = null!;
    [Part] private Text txtStatus = null!;
    [Part] private Text txtTurn = null!;
    [Part] private Text txtPlayer1 = null!;
    [Part] private Text txtPlayer2 = null!;
    [Part] private Text txtWinner = null!;

    [NotCopied] public ML_BattleController controller = null!;

    /// <param name="end"><c>null</c> while the battle runs.</param>
    public void SetData(ML_BattleController battle, GameOverDA? end = null)
    {
        // Must come before the calls to Describe, which read this field and not the parameter.
        controller = battle;
        var model = battle.dataModel;
        txtId.Content = $"{battle.ML_GameID}";
        txtStatus.Content = $"{model.modelState}";
        txtTurn.Content = $"{model.turnCount}-{model.currentPlayerIndex}";
        txtPlayer1.Content = Describe(0);
        txtPlayer2.Content = Describe(1);
        // The first turn end after a restart comes without a result, which empties this text again
        // and restores the running colour.
        txtWinner.Content = end is null ? "" : $"W\n{end.winnerRace}";
        imgBG.Color = end is null ? colorNotEnd : colorEnd;
    }

    public void OnClick_ShowDA()
    {
        Print(controller.pastPIAQueue.Select(static pia => pia.GetPIALog()).ToList());
        Print(controller.pastDA.ConvertAll(static da => da.GetDALog()));

        static void Print(List<string> lines) => Log.Info(string.Join('\n', [$"== DisplayAction ==   (count={lines.Count})", .. lines]));
    }

    private string Describe(int seat)
    {
        var player = controller.dataModel.players[seat];
        // The seat's input must be an AIBattleInputBase, or the cast throws; a seat without a
        // decision maker shows an empty name.
        var decisionMaker = ((AIBattleInputBase)controller.playerInputs[seat]).aiDecisionMaker;
        return $"<size=20>{decisionMaker?.GetType().Name}</size>\nL={player.currentLife},M={player.currentMana}";
    }
}
