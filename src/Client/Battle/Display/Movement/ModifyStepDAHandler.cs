namespace ZarnGame;

/// <summary>How far a player still walks is seen when he walks.</summary>
public class ModifyStepDAHandler : ClientDAHandlerBase<ModifyStepDA>;
