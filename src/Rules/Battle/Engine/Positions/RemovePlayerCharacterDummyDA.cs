/*
 * Names, by its Guid, the preview dummy to take away.
 */
namespace ZarnGame;

public class RemovePlayerCharacterDummyDA : DisplayActionBase
{
    public Guid PlayerDummyGuid;

    public RemovePlayerCharacterDummyDA(Guid dummyGuid) => PlayerDummyGuid = dummyGuid;
}
