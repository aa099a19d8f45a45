/*
 * Carries the index of the player whose character is to be shown.
 */
namespace ZarnGame;

public class ShowCharacterDA : DisplayActionBase
{
    public int playerIndex;

    public ShowCharacterDA(int playerIndex) => this.playerIndex = playerIndex;
}
