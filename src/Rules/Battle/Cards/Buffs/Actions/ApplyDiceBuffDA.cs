namespace ZarnGame;

/// <summary>Forces the faces of coming throws.</summary>
public class ApplyDiceBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public List<DiceBuff> diceBuffs;
    public Queue<DiceBuff> storedQueue = [];

    public ApplyDiceBuffDA(int playerIndex, List<DiceBuff> diceBuffs)
    {
        this.playerIndex = playerIndex;
        this.diceBuffs = diceBuffs;
    }

    /// <summary>Whether the player's coming throws would show anything else without it.</summary>
    public bool ChangesThrows(BattleModel model) => model.getPlayer(playerIndex) is not { } player
        || !diceBuffs.Select(static dice => dice.diceValue).SequenceEqual(player.diceBuffQueue.Take(diceBuffs.Count).Select(static dice => dice.diceValue));

    /// <summary>The new faces replace as many queued ones; what is queued beyond stays.</summary>
    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        storedQueue = player.diceBuffQueue;
        player.diceBuffQueue = new(diceBuffs.Concat(storedQueue.Skip(diceBuffs.Count)));
        model.Log(ELogType.ApplyDiceBuff, playerIndex, 1);
    }

    public override void Undo(BattleModel model) => model.players[playerIndex].diceBuffQueue = storedQueue;

    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name }];
}
