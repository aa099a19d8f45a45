namespace ZarnGame;

public abstract partial class AbstractZarnCardBase
{
    /// <summary>Applies the card's effect straight to a copy of the model.</summary>
    public virtual void PreExecuteAtModel(BattleModel model, UsingCardInput input)
    {
        if (isFromDeck) model.getCurrentPlayer()!.currentMana -= cardLevelExcel!.manaCost;
        ApplyForecast(model, input);
    }

    protected void ApplyForecast(BattleModel model, UsingCardInput input)
    {
        foreach (var action in GetForecast(model, input))
            if (!action.IsPointless(model)) action.ExcuteOutside(model);
    }

    /// <summary>The inputs worth trying.</summary>
    public virtual List<UsingCardInput> GetAllPossibleInput(BattleModel model, UsingCardInput input) =>
        IsEffectiveAt(model, input) ? [input] : [];

    public ML_StateCard GetML_StateCard() => new()
    {
        cardId = cardBaseExcel!.id,
        cardLevel = cardLevelExcel!.cardLevel,
        cardMana = cardLevelExcel.manaCost,
        cardType = EMLCardType.InDeck,
        cardIndex = controlIndex,
    };
}
