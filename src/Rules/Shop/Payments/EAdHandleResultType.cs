namespace ZarnGame;

/// <summary>Why a feature that an advertisement guards may go ahead.</summary>
public enum EAdHandleResultType
{
    AdIsSuccessWatched = 0,
    Success_AdKitIsNotEnable = 1,
    Success_ThisFunctionDontNeedAD = 2,
    Success_PriviledgeDontNeedAD = 3,
    Success_NoAdButStillSuccess = 4,
}
