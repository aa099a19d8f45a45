namespace ZarnGame;

public abstract partial class AbstractZarnCardBase
{
    /// <summary>Applies the card's effect straight to a copy of the model.</summary>
    public virtual void PreExecuteAtModel(BattleModel model, UsingCardInput input)
    {
        if (isFromDeck) model.getCurrentPlayer()!.currentMana -= cardLevelExcel!.manaCost;
        ApplyForecast(model, input);
    }

    /// <summary>Whether the caster would hardly survive the card, or the throw that it fixes for them, as far as that can be foreseen.</summary>
    public bool IsDeadlyForCaster(BattleModel model, UsingCardInput input)
    {
        var after = model.CopyAsSeenBy(input.casterIndex);
        var caster = after.players[input.casterIndex];
        caster.diceBuffQueue.TryPeek(out var throwBefore);
        PreExecuteAtModel(after, input);
        if (caster.currentLife > 0 && caster.diceBuffQueue.TryPeek(out var nextThrow) && nextThrow != throwBefore)
        {
            ImaginaryWalk.Move(after, caster, nextThrow.StepsOf(caster));
        }
        return caster.currentLife <= 0;
    }

    protected void ApplyForecast(BattleModel model, UsingCardInput input)
    {
        foreach (var action in GetForecast(model, input))
            if (!action.IsPointless(model)) action.ExcuteOutside(model);
    }

    /// <summary>The inputs worth trying.</summary>
    public virtual List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) =>
        WouldDoNothing(model, input) ? [] : [input];

    public ML_StateCard GetML_StateCard() => new()
    {
        cardId = cardBaseExcel!.id,
        cardLevel = cardLevelExcel!.cardLevel,
        cardMana = cardLevelExcel.manaCost,
        cardType = EMLCardType.InDeck,
        cardIndex = controlIndex,
    };
}
