/*
 * Carries what is needed to show a dummy: card, model, cell, facing and team. It overrides no
 * Execute and touches no player here; PlayerDummyGuid is the key by which the dummy can be told
 * apart.
 */
namespace ZarnGame;

/// <summary>Creates a dummy figure; previews move dummies, never the players.</summary>
public class CreatePlayerCharacterDummyDA : DisplayActionBase
{
    public int CharCardId;
    public string CharModelName;
    public int X;
    public int Y;
    public EDirection Direction = EDirection.Middle;
    public Guid PlayerDummyGuid;
    public TeamType TeamType;

    public CreatePlayerCharacterDummyDA(
        Guid dummyGuid, int charCardId, string charModelName, int x, int y, EDirection eDirection, TeamType teamType)
    {
        PlayerDummyGuid = dummyGuid;
        CharCardId = charCardId;
        CharModelName = charModelName;
        X = x;
        Y = y;
        Direction = eDirection;
        TeamType = teamType;
    }
}
