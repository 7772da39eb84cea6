/*
 * Brackets a frame: views are handed out between these two calls.
 */
namespace Render;

public interface IRenderPool
{
    void OnPreFrame();
    void OnPostFrame();
}
