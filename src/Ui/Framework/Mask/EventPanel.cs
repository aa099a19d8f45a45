/*
 * Adds nothing to UIPanelBase but a type, which keys its template and table entry.
 */
namespace ZarnGame.Ui;

public class EventPanel : UIPanelBase;
