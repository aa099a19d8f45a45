/*
 * Empties a player's dice buff queue and refills it in the same order on Undo.
 */
namespace ZarnGame;

public class RemoveDiceBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public Queue<DiceBuff> storedQueue = [];

    public RemoveDiceBuffDA(int playerIndex) => this.playerIndex = playerIndex;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        // A new queue is needed, because Clear empties the player's own one.
        storedQueue = new(player.diceBuffQueue);
        player.diceBuffQueue.Clear();
    }

    /// <summary>
    /// This drains storedQueue, so a second Undo without another Execute adds nothing.
    /// </summary>
    public override void Undo(BattleModel model)
    {
        while (storedQueue.TryDequeue(out var diceBuff)) model.players[playerIndex].diceBuffQueue.Enqueue(diceBuff);
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
