/*
 * Offers one button per usable number and stores the pressed one in the command's Number, which
 * the confirm view later displays.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Which value shall the dice show?</summary>
public class UIBattleCardDiceCommand : UIBattleCardCommandBase
{
    [Part] public UIDiceButton _dicePrefab = null!;
    [Part] public Transform _diceRoot = null!;
    [NotCopied] private WidgetPool<UIDiceButton>? _pool;

    public override async Task<bool> HandleCommand(CancellationToken token, IUICardCommand command)
    {
        if (token.IsCancellationRequested || command is not UICardDiceCommand question) return false;
        // Must finish before Ask, which copies the list of shown buttons once; a button added
        // later could not be chosen.
        await CreateButtons(question);
        if (await Ask(_pool!.Shown) is UIDiceButton chosen) question.Number = chosen.DiceNumber;
        return question.Number is not null;
    }

    private async Task CreateButtons(UICardDiceCommand question)
    {
        _pool ??= new(_dicePrefab, _diceRoot);
        _pool.Restart();
        foreach (var number in question.UseableNumbers) await _pool.Next().SetButton(number);
        _pool.HideRest();
    }
}
