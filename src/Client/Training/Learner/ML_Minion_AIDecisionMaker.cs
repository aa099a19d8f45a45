/*
 * For each decision the inner AI is asked first, and its choice is written into the encoded
 * position as a hint rather than played. The position then goes to the learner, whose reply is
 * parsed, checked against the rules and handed to the callback, with a dice roll in place of
 * anything unusable. When the game is over, the final position is sent without waiting for a
 * reply.
 */
using System.Globalization;
using Engine;

namespace ZarnGame.Client;

/// <summary>
/// Lets a learning server choose each action. The learner gets the position and the action that the usual AI would take;
/// whenever its reply is missing, malformed or against the rules, the dice are thrown.
/// </summary>
public class ML_Minion_AIDecisionMaker(string currentIP, int currentPort) : AbstractAIDecisionMakerBaseClass
{
    public const int FIRST_ADDRESS_PORT = 10111;
    private const string MESSAGE_STATE = "state";
    private const string MESSAGE_END = "end";
    private const int RETURN_LENGTH = 3;
    private const double PauseBeforeAsking = 0.5;

    private readonly LearnerLink learner = new(currentIP, currentPort);
    private readonly AIDecisionMakerBase storAI = new();

    public override async Task DecideActionFunction(
        PlayerBase ownPlayer, BattleInputExecutorBase battleInputClass, Action<PlayerInputActionBase>? callBack)
    {
        var controller = battleInputClass.controller;
        var state = controller.dataModel.GetMLState(ownPlayer.playerIndex);
        // Init drops a combination that the inner AI planned for a position that the learner may have left.
        storAI.Init(AIPlayer);
        // The callback only records the preferred action. It has to be in the state before the
        // state is encoded for the message below.
        await storAI.DecideActionFunction(
            ownPlayer, battleInputClass, preferred => state.preferAction = ML_ActionParser.ParseToState(preferred, controller, ownPlayer));
        await controller.clock.Wait(PauseBeforeAsking);

        var reply = await learner.Send(LearnerLink.CreateByteArrayWithPrefix(MESSAGE_STATE, state.GetMLEncodeString()), readsReply: true, commonCTSToken);
        // Send answers a cancellation with null, just like a failed exchange. Without this check a
        // cancelled battle would still get a dice roll.
        commonCTSToken.ThrowIfCancellationRequested();
        Log.Info($" nowState.preferAction {state.preferAction} ret = {reply}");
        callBack?.Invoke(ReadAction(reply, controller, ownPlayer) ?? new RollDicePIAction(ownPlayer.playerIndex));
    }

    public override Task CallbackWhenGameOver(BattleController controller, BattleInputExecutorBase battleInputClass, GameOverDA da)
    {
        var state = controller.dataModel.GetMLState(battleInputClass.ownPlayer.playerIndex);
        // No cancellation token is passed, so only the link's own timeout limits this message.
        return learner.Send(LearnerLink.CreateByteArrayWithPrefix(MESSAGE_END, state.GetMLEncodeString()), readsReply: false);
    }

    private static PlayerInputActionBase? ReadAction(string? reply, BattleController controller, PlayerBase ownPlayer)
    {
        if (reply is null or "EMPTY") return null;
        // A piece that is no integer becomes null instead of throwing: "1,x,3" has the right
        // length but is refused for its null, and "1,2" for its length.
        int?[] numbers = [.. reply.Split(',').Select(static piece => int.TryParse(piece, CultureInfo.InvariantCulture, out int number) ? number : (int?)null)];
        if (numbers.Length != RETURN_LENGTH || numbers.Contains(null))
        {
            Log.Warning($"Cannot parse Action from ML (ret={reply})");
            return null;
        }
        var action = ML_ActionParser.GetPIA([.. numbers.OfType<int>()], controller, ownPlayer);
        // A well-formed reply can still name an action that is not allowed now, so it is checked
        // before it reaches the battle.
        var result = action.CheckAction(controller);
        if (result.IsGeneralSuccsess()) return action;
        Log.Warning($"{action.GetType().Name}: ret={reply}: result={result}");
        return null;
    }
}
