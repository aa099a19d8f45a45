namespace ZarnGame.Client;

public enum CardDeckPanelState
{
    /// <summary>Browsing the collection.</summary>
    Normal = 0,
    EditDeck = 1,

    /// <summary>Choosing the hero of the edited deck.</summary>
    ChooseChar = 2,
}

public enum CantDragCardReason
{
    OK = 0,
    NotEditDeckMode = 1,
    ExceedDeckCapacity = 2,
    ExceedSingleCardCapacity = 3,
    ExceedSingleCategoryCapacity = 4,
}

public partial class NewCardDeckPanel
{
    /// <summary>The kind of tile that a card is shown as.</summary>
    public enum EUICardType
    {
        OwnedCard = 0,
        NotOwnedCard = 1,
        EmptyCard = 2,
        OwnedCharacter = 3,
        NotOwnedCharacter = 4,

        /// <summary>The player has some pieces of the hero, but too few to play it.</summary>
        OwnedButNotActivateCharacter = 5,

        /// <summary>Announced, but not playable yet.</summary>
        ToBeOpen = 6,
        ToBeOpenOwnedButNotActivate = 7,
    }

    public enum PageType
    {
        None = 0,
        Card = 1,
        Char = 2,
        Wonder = 3,
        Emoji = 4,
        Dice = 5,
        Homeland = 6,
    }

    /// <summary>Why the deck is being sent to the server, which decides what the editor does next.</summary>
    public enum CallBackState
    {
        Edit = 0,
        Copy = 1,
        Delete = 2,
    }
}
