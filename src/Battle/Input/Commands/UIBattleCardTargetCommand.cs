/*
 * Fills in the command's PlayerIndex, either directly from a lone candidate or from the button
 * pressed. Buttons, icons and candidates are matched by their place in the lists.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>Whom shall the card hit? A single candidate needs no question.</summary>
public class UIBattleCardTargetCommand : UIBattleCardCommandBase
{
    [Part] public List<UITaskButton> _buttons = [];

    /// <summary>One on each button.</summary>
    [Part] public List<UIPlayerIcon> _playerIcons = [];

    public override async Task<bool> HandleCommand(CancellationToken token, IUICardCommand command)
    {
        if (token.IsCancellationRequested || command is not UICardDiceCommand question) return false;
        if (question.AvaliblePlayers is [var only])
        {
            question.PlayerIndex = only.playerIndex;
            return true;
        }
        ShowPlayers(question.AvaliblePlayers);
        var chosen = await Ask(_buttons.Where(static button => button.Object.Active));
        // A place is not a player index: with candidates 0 and 3, the second button has place 1
        // and yields 3. Closing the view clears the answer, which stops the questions.
        question.PlayerIndex = chosen is UITaskButton button ? question.AvaliblePlayers[_buttons.IndexOf(button)].playerIndex : null;
        return question.PlayerIndex is not null;
    }

    private void ShowPlayers(List<PlayerBase> players)
    {
        foreach (var (place, button) in _buttons.Index())
        {
            button.Object.Active = place < players.Count;
            if (button.Object.Active) _playerIcons[place].SetUp(players[place]);
        }
    }
}
