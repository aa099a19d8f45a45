namespace ZarnGame.Server;

/// <summary>Somebody who is to be seated in a room.</summary>
/// <param name="DeckKey">The account's deck; -1 for an opponent without account.</param>
/// <param name="PersonalityId">How the computer plays the seat; <c>null</c> for a person.</param>
public sealed record Participant(ZezMM_MatchingData Entry, int DeckKey = -1, string? PersonalityId = null)
{
    public string Key => Entry.playerInfo.playerAccountId;

    public bool IsPerson => PersonalityId == null;
}
