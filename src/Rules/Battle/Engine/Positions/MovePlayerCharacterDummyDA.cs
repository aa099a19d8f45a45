/*
 * Describes one step of a preview dummy, found by its Guid, from one slot to another. It holds
 * data only and moves no player in the model.
 */
namespace ZarnGame;

public class MovePlayerCharacterDummyDA : DisplayActionBase
{
    public Guid PlayerDummyGuid;
    public int StartX;
    public int StartY;
    public int EndX;
    public int EndY;
    public EDirection Direction;
    public bool IsEnd;

    public MovePlayerCharacterDummyDA(Guid playerDummyGuid, int startX, int startY, int endX, int endY, EDirection direction)
    {
        PlayerDummyGuid = playerDummyGuid;
        StartX = startX;
        StartY = startY;
        EndX = endX;
        EndY = endY;
        Direction = direction;
    }
}
